namespace Tarvenor.Model.IngameSales;

/// Items at a discount.
public sealed class IngameSalesBindings : IComponentMapping;
