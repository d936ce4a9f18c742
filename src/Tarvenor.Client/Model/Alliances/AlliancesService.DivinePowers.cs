/*
 * Builds the requests for the alliance's research, from starting, cancelling and marking a power
 * to donating for it. A power is named by its id, group and level together, which Power turns into
 * the wire form, and Cost does the same for a price. Calls that change something go through
 * SendRequest, while the question for donation options goes through Ask. The answers come back as
 * signals from HandleResponse.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Alliances;

/// <summary>The alliance's research and the donations to it.</summary>
public sealed partial class AlliancesService
{
    public const string METHOD_DIVINEPOWER_RESEARCH = "divinepower/research";
    public const string METHOD_DIVINEPOWER_CANCEL = "divinepower/cancel";
    public const string METHOD_DIVINEPOWER_FAVORITE = "divinepower/favorite";
    public const string METHOD_DIVINEPOWER_COOLDOWN_RESET = "divinepower/cooldown/reset";
    public const string METHOD_DIVINEPOWER_DONATION_OPTIONS = "divinepower/donation/options";
    public const string METHOD_DIVINEPOWER_DONATION_DONATE = "divinepower/donation/donate";

    public Promise Research(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest(METHOD_DIVINEPOWER_RESEARCH, Power(divinePowerId, group, level));
    public Promise Cancel(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest(METHOD_DIVINEPOWER_CANCEL, Power(divinePowerId, group, level));
    public Promise Favorite(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest(METHOD_DIVINEPOWER_FAVORITE, Power(divinePowerId, group, level));
    public Promise ResetCooldown(UiResourceType type, int amount) => SendRequest(METHOD_DIVINEPOWER_COOLDOWN_RESET, Cost(type, amount));

    /// <summary>
    /// Takes the level as the screens count it, like the other methods here: level 0 goes out as 1,
    /// so callers must not add 1 themselves.
    /// </summary>
    public Promise GetDonationOptions(string divinePowerId, UiDivinePowerGroup group, int level) =>
        Ask(METHOD_DIVINEPOWER_DONATION_OPTIONS, Power(divinePowerId, group, level));

    /// <summary>
    /// Sends a single cost, though the field takes a list. Unlike the level, donationIndex goes out
    /// unchanged.
    /// </summary>
    public Promise Donate(string divinePowerId, UiDivinePowerGroup group, int level, int donationIndex, UiResourceType type, int amount) =>
        SendRequest(METHOD_DIVINEPOWER_DONATION_DONATE, new Req.DivinePowerDonation
        {
            divinePower = Power(divinePowerId, group, level),
            suppliedDonationCosts = [Cost(type, amount)],
            donationIndex = donationIndex,
        });

    /// <summary>The wire counts levels from 1.</summary>
    static Req.DivinePower Power(string id, UiDivinePowerGroup group, int level) =>
        new() { id = id, divinePowerGroup = UiEnumHelper.Convert(group), level = level + 1 };
    /// <summary>
    /// The amount is sent as given, with no check for zero or negative values.
    /// </summary>
    static Shr.Cost Cost(UiResourceType type, int amount) => new() { resourceName = UiEnumHelper.Convert(type), amount = amount };
}
