namespace Tarvenor.Tutorial;

/// The first steps of a new player.
public sealed class TutorialBindings : IComponentMapping;
