namespace Tarvenor.Engine;

/// Fades and blocks everything below it.
public sealed class CanvasGroup : Component;
