namespace Tarvenor.Model.Players;

/// The player.
public sealed class PlayerBindings : IComponentMapping;
