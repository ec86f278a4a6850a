// Each feature registers its roots; what a root shows is loaded when the host mounts it.
import './test-playground/register';
