// Each feature registers its roots; what a root shows is loaded when the host mounts it.
import './cookbook/register';
import './cooking-mode/register';
import './home/register';
import './loyalty-program/register';
import './messages/register';
import './onboarding/register';
import './product-card-variants/register';
import './profile/register';
import './programs/register';
import './promo-code/register';
import './sister-brand/register';
import './store/register';
import './test-playground/register';
