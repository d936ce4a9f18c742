namespace Tarvenor.Tutorial;

/// <summary>Asks the tutorial's view to perform one action of the step that starts.</summary>
public sealed class TutorialActionSignal : Signal<Resp.TutorialAction>;
