namespace Tarvenor.Services.Sounds;

/// <summary>Hosts the delayed sounds of `StateMachineSoundPlayer`, since a state behaviour cannot run routines itself.</summary>
public sealed class StateMachineSoundRunner : Component;
