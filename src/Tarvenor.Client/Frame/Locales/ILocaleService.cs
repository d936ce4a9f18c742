namespace Tarvenor.Frame.Locales;

/// <summary>Tells the server the player's language.</summary>
public interface ILocaleService
{
    Promise SwitchLocale(int playerId, string locale);
}
