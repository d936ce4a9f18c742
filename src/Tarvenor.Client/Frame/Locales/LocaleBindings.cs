namespace Tarvenor.Frame.Locales;

/// The language of the game.
public sealed class LocaleBindings : IComponentMapping;
