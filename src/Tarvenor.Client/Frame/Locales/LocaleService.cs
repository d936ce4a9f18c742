using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Locales;

/// <summary>Tells the server the player's language.</summary>
public sealed class LocaleService : TvService, ILocaleService
{
    public override string ServiceName => "locale";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    /// <summary>Does not send the id, because the session identifies the player.</summary>
    public Promise SwitchLocale(int playerId, string locale) => SendRequest("switch", new Req.LocaleChange { locale = locale });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => ResolvePromise();
}
