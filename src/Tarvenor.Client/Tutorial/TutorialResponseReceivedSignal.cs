namespace Tarvenor.Tutorial;

/// <summary>The server sent how far the player is with the tutorial.</summary>
public sealed class TutorialResponseReceivedSignal : Signal<Resp.TutorialState>;
