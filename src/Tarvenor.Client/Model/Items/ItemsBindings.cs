namespace Tarvenor.Model.Items;

/// The inventory.
public sealed class ItemsBindings : IComponentMapping;
