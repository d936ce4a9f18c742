using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Alliances;

/// The alliance's research and the donations to it.
public sealed partial class AlliancesService
{
    [Inject] public AlliancesServiceDivinePowerSignal DivinePowerSignal { get; set; }
    [Inject] public AlliancesServiceDivinePowerListSignal DivinePowerListSignal { get; set; }

    public Promise Research(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest("divinepower/research", Power(divinePowerId, group, level));
    public Promise Cancel(string divinePowerId, UiDivinePowerGroup group, int level) => SendRequest("divinepower/cancel", Power(divinePowerId, group, level));
    public Promise Favorite(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest("divinepower/favorite", Power(divinePowerId, group, level));
    public Promise ResetCooldown(UiResourceType type, int amount) => SendRequest("divinepower/cooldown/reset", Cost(type, amount));

    public Promise GetDonationOptions(string divinePowerId, UiDivinePowerGroup group, int level) =>
        SendRequest("divinepower/donation/options", Power(divinePowerId, group, level));

    public Promise Donate(string divinePowerId, UiDivinePowerGroup group, int level, int donationIndex, UiResourceType type, int amount) =>
        SendRequest("divinepower/donation/donate", new Req.DivinePowerDonation
        {
            divinePower = Power(divinePowerId, group, level),
            suppliedDonationCosts = [Cost(type, amount)],
            donationIndex = donationIndex,
        });

    bool HandleDivinePowers(object? response, ServerActionType action) =>
        DispatchResponse(response, action, DivinePowerSignal) || DispatchResponse(response, action, DivinePowerListSignal);

    /// The wire counts levels from 1.
    static Req.DivinePower Power(string id, UiDivinePowerGroup group, int level) =>
        new() { id = id, divinePowerGroup = UiEnumHelper.Convert(group), level = level + 1 };
    static Shr.Cost Cost(UiResourceType type, int amount) => new() { resourceName = UiEnumHelper.Convert(type), amount = amount };
}
