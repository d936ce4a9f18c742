namespace Tarvenor.Tutorial;

/// Asks the tutorial's view to perform one action of the step that starts.
public sealed class TutorialActionSignal : Signal<Resp.TutorialAction>;
