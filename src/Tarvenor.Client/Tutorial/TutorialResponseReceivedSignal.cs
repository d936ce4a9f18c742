namespace Tarvenor.Tutorial;

/// The server sent how far the player is with the tutorial.
public sealed class TutorialResponseReceivedSignal : Signal<Resp.TutorialState>;
