/*
 * Turns the three temple orders into requests through `Send`, and passes what the server returns
 * to signals, from which commands fill the model. It also registers for the cooldown and options
 * of alliance donations, although `ResearchOrders` sends those orders through the alliance
 * service.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DivinePowers;

/// <summary>Requests research in the temples, and receives powers, donation options and the donation cooldown.</summary>
public sealed class DivinePowersService : TvService, IDivinePowersService
{
    const int ERROR_GROUP = 3, DONATION_ALREADY_DONE = 50;

    static readonly Type[] s_associatedResponses =
        [typeof(Resp.ActiveDivinePower), typeof(Resp.AllianceDivinePowerDonationCooldown), typeof(Resp.AllianceDivinePowerDonationOptions)];

    /// <summary>
    /// Reused for each request. `Send` therefore has to set all the fields, or a value from the
    /// previous order would be sent again.
    /// </summary>
    readonly Req.DivinePower m_request = new();

    [Inject] public DivinePowersServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public DivinePowersDonationCooldownSignal CooldownSignal { get; set; }
    [Inject] public DivinePowersDonationOptionsSignal OptionsSignal { get; set; }

    public override string ServiceName => "divinepower";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Upgrade(string id, UiDivinePowerGroup group, int targetLevel, int ankhsCosts) => Send("upgrade", id, group, targetLevel, ankhsCosts);
    /// <summary>
    /// Activation has no level parameter and is sent with level 1.
    /// </summary>
    public Promise Activate(string id, UiDivinePowerGroup group, int ankhsCosts) => Send("activate", id, group, 1, ankhsCosts);
    /// <summary>
    /// Cancelling is sent with a cost of 0.
    /// </summary>
    public Promise Cancel(string id, UiDivinePowerGroup group, int targetLevel) => Send("cancel", id, group, targetLevel, 0);

    /// <summary>
    /// The signals are tried in order, and the first call that returns true ends the chain. The
    /// discard only makes the expression a valid statement.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) =>
        _ = DispatchResponse(response, action, ChangedSignal)
            || DispatchResponse(response, action, CooldownSignal)
            || DispatchResponse(response, action, OptionsSignal);

    /// <summary>
    /// Only the error with group 3 and code 50 is handled here, by showing it as not fatal. For
    /// others, false tells the caller that it was not handled.
    /// </summary>
    protected override bool HandleError(Resp.GameError error)
    {
        if (error is not { errorGroup: ERROR_GROUP, errorCode: DONATION_ALREADY_DONE }) return false;
        ShowIngameError(error, isFatal: false);
        return true;
    }

    Promise Send(string method, string id, UiDivinePowerGroup group, int level, int ankhsCosts)
    {
        m_request.id = id;
        m_request.divinePowerGroup = UiEnumHelper.Convert(group);
        m_request.level = level;
        m_request.providedAnkhsCost = ankhsCosts;
        return SendRequest(method, m_request);
    }
}
