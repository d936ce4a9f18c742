namespace Tarvenor.Frame.Locales;

/// Tells the server the player's language.
public interface ILocaleService
{
    Promise SwitchLocale(int playerId, string locale);
}
