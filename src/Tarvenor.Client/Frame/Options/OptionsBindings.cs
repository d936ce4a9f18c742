namespace Tarvenor.Frame.Options;

/// The player's options.
public sealed class OptionsBindings : IComponentMapping;
