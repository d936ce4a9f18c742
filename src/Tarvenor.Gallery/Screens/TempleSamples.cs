/*
 * Shows the temples, a single divine power and the alliance's temple. Both temple classes take
 * their variation through the primary constructor and apply it in Choose, so a variant just passes
 * other arguments. What the windows display follows from the selected power id together with the
 * models. The alliance samples also need a membership, whose rank decides whether the player
 * leads.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Temples;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.BuildingTemple")]
class TempleSample(UiBuildingType temple, string power) : WindowSample<BuildingTempleScene>
{
    /// <summary>
    /// Gives the default preview its arguments, so that this class can be created without any, like
    /// its variants.
    /// </summary>
    public TempleSample() : this(UiBuildingType.TempleOfWealth, "DP_GATHERING_SPEED_1") { }

    protected override void Choose()
    {
        // Temple and power are chosen separately, so a variant has to pass a power that belongs to
        // its temple.
        SampleCity.Choose(temple);
        UiView.SelectionModel.SelectedDivinePowerId = power;
    }
}

[SceneBuilder("Dialog.BuildingTemple.Ready")]
sealed class TempleWithOffer() : TempleSample(UiBuildingType.TempleOfWar, "DP_INFANTRY_ATTACK_1");

[SceneBuilder("Dialog.BuildingTemple.Blocked")]
sealed class TempleWithLockedPower() : TempleSample(UiBuildingType.TempleOfWealth, "DP_CONSTRUCTION_COST_2");

[SceneBuilder("Dialog.BuildingTemple.Empty")]
sealed class TempleWithoutResearch() : TempleSample(UiBuildingType.TempleOfProtection, "");

[Preview("Dialog.DivinePower")]
sealed class DivinePowerSample : WindowSample<DivinePowerScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedDivinePowerId = "DP_INFANTRY_ATTACK_1";
}

/// <param name="funded">The share of the next level's price that the members have donated.</param>
[Preview("Dialog.AllianceTemple")]
class AllianceTempleSample(float funded, bool leads) : WindowSample<AllianceTempleScene>
{
    /// <summary>
    /// Used for the stored power, its price and the selection, which must all mean the same one.
    /// </summary>
    public const string POWER = "DP_ALLIANCE_PRODUCTION_1";

    public AllianceTempleSample() : this(funded: 0.25f, leads: true) { }

    protected override void Choose()
    {
        // Passes the rank on: a leader and a plain member see the same donations from different
        // positions.
        SampleMembership.Join(Context.Root!.Binder, leads);
        var powers = Get<DivinePowersModel>();
        // The cast drops fractions: at a share of 0.25, a price of 1,001 gives 250.25 and is
        // stored as 250. The price is worked out before Update runs, as it is part of the
        // argument.
        powers.Update(new Resp.ActiveAllianceDivinePower
        {
            divinePower = new() { id = POWER, divinePowerGroup = Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE, currentLevel = 1 },
            currentDonation = (int)(funded * UiView.Data.DivinePowersDataProvider.GetCost(out _, POWER, 1, 0)),
        });
        // Ends 1,500 after the current server time, so the cooldown is still running when the
        // window opens.
        powers.SetDonationCooldown(new() { cooldownUntil = Get<ServerTimeModel>().CurrentTime + 1_500 });
        UiView.SelectionModel.SelectedDivinePowerId = POWER;
    }
}

[SceneBuilder("Dialog.AllianceTemple.Ready")]
sealed class FundedAllianceTemple() : AllianceTempleSample(funded: 1, leads: true);

/// <summary>
/// Has the full price donated, as in the ready sample; just the missing leadership differs.
/// </summary>
[SceneBuilder("Dialog.AllianceTemple.Blocked")]
sealed class AllianceTempleOfMember() : AllianceTempleSample(funded: 1, leads: false);
