namespace Tarvenor.Model.ResourcePurchases;

/// Buying what is missing.
public sealed class ResourcePurchaseBindings : IComponentMapping;
