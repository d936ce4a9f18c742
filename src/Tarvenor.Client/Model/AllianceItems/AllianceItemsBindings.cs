namespace Tarvenor.Model.AllianceItems;

/// The alliance's shop.
public sealed class AllianceItemsBindings : IComponentMapping;
