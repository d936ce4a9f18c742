namespace Tarvenor.Model.Troops;

/// Troops, their training and healing.
public sealed class TroopDataBindings : IComponentMapping;
