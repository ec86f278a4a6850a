/*
 * Keeps a singleton that owns the current session span, ends it when the app goes to the
 * background and starts a new one when the app becomes active. The constructor takes its tracer
 * from the stored provider, so a provider has to be stored before the first `getInstance`;
 * `initialize` then connects the instance to app state changes. The missing-translation count and
 * the set of traced keys belong to one session and start afresh with the next, which points back
 * to its predecessor by a link and by the previous id.
 */
import { type Attributes, context, type Span, type Tracer, trace } from '@opentelemetry/api';
import { AppState, type NativeEventSubscription } from 'react-native';
import { SPAN_KEYS, TRACER_KEYS } from './spanKeys';
import { getStoredProvider } from './storedProvider';
import { createUuid } from './uuid';

const SESSION_ID = 'session.id';
const SESSION_PREVIOUS_ID = 'session.previous_id';
const SESSION_HAS_ERROR_BOUNDARY_EVENT = 'session.has_error_boundary_event';
const SESSION_MISSING_TRANSLATIONS_COUNT = 'session.missing_translations_count';
const SESSION_FIRST_MISSING_TRANSLATION_KEY = 'session.first_missing_translation_key';
const SESSION_START = 'session.start';
const SESSION_END = 'session.end';

/**
 * Holds one span for each stretch of time that the app spends in the foreground: the parent of every span that names no
 * other. One manager serves all mounted roots.
 */
export class SessionManager {
  private static instance: SessionManager | undefined;
  private static readonly MAX_TRACED_KEYS = 5000;

  private appStateSubscription: NativeEventSubscription | undefined;
  /**
   * True from construction, since the constructor starts the first span itself; an early 'active'
   * event therefore opens no second session.
   */
  private hasRunningSession = true;
  private missingTranslationsCount = 0;
  private readonly tracedTranslationKeys = new Set<string>();
  private readonly tracer: Tracer;
  private sessionId = createUuid();
  private sessionSpan: Span;

  private constructor() {
    const provider = getStoredProvider();
    if (!provider) throw new Error('setupTracing must run before the first session');
    this.tracer = provider.getTracer(TRACER_KEYS.REACT_APP);
    this.sessionSpan = this.tracer.startSpan(SPAN_KEYS.SESSION);
    this.sessionSpan.setAttributes(this.createSessionAttributes(this.sessionId));
  }

  static getInstance(): SessionManager {
    SessionManager.instance ??= new SessionManager();
    return SessionManager.instance;
  }

  static reset() {
    // Removes the listener before the instance is dropped; otherwise the old manager would go on
    // reacting to app state changes.
    SessionManager.instance?.cleanup();
    SessionManager.instance = undefined;
  }

  initialize() {
    this.setupAppStateListener();
  }

  /** While the app is in the background this is the ended span of the last session. */
  getSessionSpan() {
    return this.sessionSpan;
  }

  getSessionContext() {
    return trace.setSpan(context.active(), this.sessionSpan);
  }

  setSessionHasErrorBoundaryEvent() {
    this.sessionSpan.setAttribute(SESSION_HAS_ERROR_BOUNDARY_EVENT, true);
  }

  trackMissingTranslation(key: string) {
    // Repeats count too: the keys a, b, a leave a as the first key and a count of 3.
    if (this.missingTranslationsCount === 0) this.sessionSpan.setAttribute(SESSION_FIRST_MISSING_TRANSLATION_KEY, key);
    this.missingTranslationsCount += 1;
    this.sessionSpan.setAttribute(SESSION_MISSING_TRANSLATIONS_COUNT, this.missingTranslationsCount);
  }

  hasTracedTranslationKey(key: string) {
    return this.tracedTranslationKeys.has(key);
  }

  markTranslationKeyAsTraced(key: string) {
    // The size is tested before adding, so the set holds up to 5,001 keys. A set iterates in
    // insertion order, which makes the first element the oldest one.
    if (this.tracedTranslationKeys.size > SessionManager.MAX_TRACED_KEYS) {
      const [earliest] = this.tracedTranslationKeys;
      if (earliest !== undefined) this.tracedTranslationKeys.delete(earliest);
    }
    this.tracedTranslationKeys.add(key);
  }

  clearTracedTranslationKeys() {
    this.tracedTranslationKeys.clear();
  }

  restartSession() {
    if (this.hasRunningSession) return;

    const previousSpan = this.sessionSpan;
    const sessionId = createUuid();
    // Reads the old id as the previous one, so this must come before `sessionId` is overwritten
    // below.
    const attributes = this.createSessionAttributes(sessionId, this.sessionId);
    const links = [{ context: previousSpan.spanContext() }];
    this.sessionSpan = this.tracer.startSpan(SPAN_KEYS.SESSION, { attributes, links });
    this.sessionSpan.addEvent(SESSION_START, attributes);
    this.sessionId = sessionId;
    this.hasRunningSession = true;
    this.missingTranslationsCount = 0;
    this.clearTracedTranslationKeys();
    console.debug('[SessionManager] Session restarted:', sessionId);
  }

  endSession() {
    // An ended span ignores further events and a second `end`, so a repeated background event
    // leaves the session as it was.
    this.sessionSpan.addEvent(SESSION_END, { [SESSION_ID]: this.sessionId });
    this.sessionSpan.end();
    this.hasRunningSession = false;
  }

  private createSessionAttributes(sessionId: string, previousId?: string): Attributes {
    return {
      [SESSION_ID]: sessionId,
      ...(previousId && { [SESSION_PREVIOUS_ID]: previousId }),
      'span.key': SPAN_KEYS.SESSION,
      [SESSION_HAS_ERROR_BOUNDARY_EVENT]: false,
      [SESSION_MISSING_TRANSLATIONS_COUNT]: 0,
    };
  }

  private setupAppStateListener() {
    this.appStateSubscription = AppState.addEventListener('change', (state) => this.handleAppStateChange(state));
  }

  private handleAppStateChange(state: string) {
    // Other states, such as 'inactive', leave the session running.
    if (state === 'background') this.handleAppBackground();
    if (state === 'active') this.handleAppForeground();
  }

  private handleAppBackground() {
    console.debug('[SessionManager] App went to background, ending session');
    this.markState(SPAN_KEYS.SESSION_BACKGROUND);
    this.endSession();
  }

  private handleAppForeground() {
    if (this.hasRunningSession) return;
    console.debug('[SessionManager] App came to foreground, starting new session');
    // Restart first: the marker takes its parent from `sessionSpan`, which would otherwise still
    // be the ended session.
    this.restartSession();
    this.markState(SPAN_KEYS.SESSION_FOREGROUND);
  }

  private markState(key: string) {
    this.tracer.startSpan(key, { attributes: { 'span.key': key } }, this.getSessionContext()).end();
  }

  private cleanup() {
    this.appStateSubscription?.remove();
    this.appStateSubscription = undefined;
  }
}
