using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Definitions;
using static Tarvenor.Proto.Response.TutorialType;

namespace Tarvenor.Play.Tests;

/// The first minutes of a new player.
public sealed class OnboardingTests : IDisposable
{
    const int PALACE = 1, FARM_PLACE = 26;
    const string CHOOSE_NAME = "TUTO_STEP_CHOOSE_NAME", NAME = "Nefer";

    readonly PlayRig _play = new(onboarding: true);
    readonly TutorialPlayer _player;

    public OnboardingTests() => _player = new(_play);

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Who_follows_the_arrow_soon_has_a_farm_a_guardian_and_an_army_on_its_way()
    {
        _play.PlayUntilCity();
        var definitions = _play.Get<IStartupDataProvider>();
        var data = _play.Get<IUiLogicData>();
        for (int order = 1; definitions.GetTutorialBlock(definitions.GetTutorialBlockId(order)!) is { tutorialType: TutorialType_ONBOARDING } block; order++)
            foreach (var step in block.steps)
            {
                Assert.Equal(step.id, _player.Step);            // none was skipped
                if (step.id == CHOOSE_NAME) ChooseName();
                else _player.Follow();
            }
        _play.Run(1);
        Assert.False(_player.Model.IsTutorialActive());
        Assert.Equal(Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME, _play.Get<Model.Players.PlayerModel>().PlayerInfo!.tutorialStatus);
        Assert.Equal((1, 2), (_play.Get<BuildingsModel>().GetBySlotId(FARM_PLACE)!.level, _play.Get<BuildingsModel>().GetBySlotId(PALACE)!.level));
        Assert.Equal(NAME, data.PlayerDataProvider.GetName());
        Assert.NotNull(data.GuardianDataProvider.GetGuardianByAvailability());
        Assert.Equal(1, data.AffairMarchDataProvider.GetMarchAmountOfPlayer(_play.PlayerId));
    }

    /// Meanwhile the troops come home.
    void ChooseName()
    {
        var marches = _play.Get<IUiLogicData>().AffairMarchDataProvider;
        _play.RunUntil(() => marches.GetMarchAmountOfPlayer(_play.PlayerId) == 0, 120, "home");
        var field = _play.Seen<Ui.Screens.Profiles.UiChangeNameDialog>().m_newDisplayName;
        _play.Rig.Click(field);
        _play.Rig.Key(Key.A, control: true);
        _play.Rig.Type(NAME);
        _play.Click("Confirm");
        _play.Until(() => _player.Step != CHOOSE_NAME, "known by his name");
    }
}
