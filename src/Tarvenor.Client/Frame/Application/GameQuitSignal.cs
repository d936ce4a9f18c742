namespace Tarvenor.Frame.Application;

/// <summary>The program ends.</summary>
public sealed class GameQuitSignal : Signal;
