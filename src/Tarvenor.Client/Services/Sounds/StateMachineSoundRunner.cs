namespace Tarvenor.Services.Sounds;

/// Hosts the delayed sounds of `StateMachineSoundPlayer`, since a state behaviour cannot run routines itself.
public sealed class StateMachineSoundRunner : Component;
