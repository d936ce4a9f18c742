/*
 * Plays the alliance's research and the donations to it. Starting, cancelling, marking as
 * favourite and donating go through `Change`, which finds or creates the power, edits it and
 * writes it back to the model. Donating also extends a cooldown, which lives in the same model and
 * not in this class.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>The alliance's research. It costs nothing, and never ends.</summary>
sealed partial class SampleAlliancesService
{
    /// <summary>Each donation adds to the cooldown, which locks further donations once it is longer than the limit.</summary>
    const int COOLDOWN_SECONDS = 1_200, COOLDOWN_LIMIT = 3_000, OPTIONS_SECONDS = 3_600;

    [Inject] public DivinePowersModel Model { get; set; }
    [Inject] public IDivinePowersDataProvider Powers { get; set; }

    /// <summary>
    /// `level` is the level reached so far: the research aims one higher, and its duration is
    /// looked up for the current one.
    /// </summary>
    public Promise Research(string divinePowerId, UiDivinePowerGroup group, int level) => Change(divinePowerId, group, power =>
        power.divinePower!.levelChange = new() { value = level + 1, startedAt = Now, doneAt = Now + Powers.GetDuration(divinePowerId, level) });

    /// <summary>
    /// Clears just the running change; what was donated to the power stays.
    /// </summary>
    public Promise Cancel(string divinePowerId, UiDivinePowerGroup group, int level) =>
        Change(divinePowerId, group, power => power.divinePower!.levelChange = null);

    public Promise Favorite(string divinePowerId, UiDivinePowerGroup group, int level) => Change(divinePowerId, group, power => power.favorite = true);

    public Promise GetDonationOptions(string divinePowerId, UiDivinePowerGroup group, int level)
    {
        // Nothing is charged for either option. They differ in the factor, 1 for gold and 3 for
        // ankhs, and the offer is for the level after the current one.
        var options = new Resp.AllianceDivinePowerDonationOptions
        {
            divinePowerId = divinePowerId,
            divinePowerLevel = level + 1,
            validUntil = Now + OPTIONS_SECONDS,
            availableOptions = [Option(0, Shr.ResourceName.ResourceName_GOLD, 290, 1), Option(1, Shr.ResourceName.ResourceName_ANKHS, 10, 3)],
        };
        Model.SetDonationOptions(options);
        return Accept(options);
    }

    public Promise Donate(string divinePowerId, UiDivinePowerGroup group, int level, int donationIndex, UiResourceType type, int amount)
    {
        // Counts on from the old end if that is still ahead, else from now. Three donations in a
        // row reach 1_200, 2_400 and about 3_600, so the third passes the limit of 3_000 and
        // locks.
        long end = Math.Max(Now, Model.DonationCooldown?.cooldownUntil ?? 0) + COOLDOWN_SECONDS;
        Model.SetDonationCooldown(new() { cooldownUntil = end, donationLocked = end - Now > COOLDOWN_LIMIT });
        // The chosen option counts through its factor alone, as the cost is asked for with 0 and
        // not with `donationIndex`. A cost of 100 and a factor of 3 add 300; fractions are cut
        // off. The `type` and `amount` of the caller are not used.
        Powers.GetDonationOption(divinePowerId, level, donationIndex, out _, out _, out float factor);
        return Change(divinePowerId, group, power => power.currentDonation += (int)(factor * Powers.GetDonationCost(out _, divinePowerId, level, 0)));
    }

    public Promise ResetCooldown(UiResourceType type, int amount)
    {
        // The new cooldown has no end set, so the next donation counts from now again.
        var cooldown = new Resp.AllianceDivinePowerDonationCooldown();
        Model.SetDonationCooldown(cooldown);
        return Accept(cooldown);
    }

    Promise Change(string id, UiDivinePowerGroup group, Action<Resp.ActiveAllianceDivinePower> change)
    {
        // A power that the model doesn't know yet starts with its id and group alone, so a first
        // donation or research needs no preparation. For a known power `group` is ignored.
        var power = Model.GetAllianceDivinePower(id) ?? new() { divinePower = new() { id = id, divinePowerGroup = UiEnumHelper.Convert(group) } };
        change(power);
        Model.Update(power);
        return Accept(power);
    }

    static Resp.AllianceDivinePowerDonationOption Option(int index, Shr.ResourceName resource, int amount, float factor) =>
        new() { optionIndex = index, rewardFactor = factor, donationCosts = [new() { resourceName = resource, amount = amount }] };
}
