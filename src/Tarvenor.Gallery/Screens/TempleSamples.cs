using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Temples;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.BuildingTemple")]
class TempleSample(UiBuildingType temple, string power) : WindowSample<BuildingTempleScene>
{
    public TempleSample() : this(UiBuildingType.TempleOfWealth, "DP_GATHERING_SPEED_1") { }

    protected override void Choose()
    {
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

[Preview("Dialog.AllianceTemple")]
sealed class AllianceTempleSample : WindowSample<AllianceTempleScene>
{
    const string POWER = "DP_ALLIANCE_PRODUCTION_1";

    protected override void Choose()
    {
        long now = Get<ServerTimeModel>().CurrentTime;
        var powers = Get<DivinePowersModel>();
        powers.Update(new Resp.ActiveAllianceDivinePower
        {
            divinePower = new() { id = POWER, divinePowerGroup = Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE, currentLevel = 1 },
            currentDonation = 2_100,
            favorite = true,
        });
        powers.SetDonationCooldown(new() { cooldownUntil = now + 1_500 });
        powers.SetDonationOptions(new()
        {
            divinePowerId = POWER,
            divinePowerLevel = 2,
            validUntil = now + 3_600,
            availableOptions = [Option(0, Shr.ResourceName.ResourceName_GOLD, 290, 1), Option(1, Shr.ResourceName.ResourceName_ANKHS, 10, 3)],
        });
        UiView.SelectionModel.SelectedDivinePowerId = POWER;
    }

    static Resp.AllianceDivinePowerDonationOption Option(int index, Shr.ResourceName resource, int amount, float factor) =>
        new() { optionIndex = index, rewardFactor = factor, donationCosts = [new() { resourceName = resource, amount = amount }] };
}
