namespace Tarvenor.Ui.Data;

/// What screens may ask.
public sealed class DataProviderBindings : IComponentMapping;
