/*
 * Tests the speed-up button, which offers a free finish, help from allies or items, depending on
 * the work, the time left and the player's alliance. The constructor gives it fresh signals whose
 * listeners write to a journal, so the effect of a click can be read as text. Show sets the work
 * and its end time and steps two frames; then a test clicks or looks at the particles.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using static Tarvenor.Client.Tests.Ui.Widgets.WidgetRig;
using static Tarvenor.Vocabulary.UiInventoryContext;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class SpeedUpButtonTests : IDisposable
{
    const int SLOT = 7;
    const string GUARDIAN = "MONSTER_HEALER_TREE";

    readonly WidgetRig _rig = new WidgetRig().WithPlayer();
    readonly UiSpeedUpButton _button;
    readonly List<string> _journal = [];

    public SpeedUpButtonTests()
    {
        _button = _rig.Canvas.SpeedUpButton();
        _rig.Rig.Step();
        // signals without commands
        _button.UseItemSignal = new();
        _button.RequestHelpSignal = new();
        _button.OpenInventorySignal = new();
        // Context and target are read from the shared models while the signal is sent, so they
        // must be set before that.
        _button.UseItemSignal.AddListener((_, item, _, _) =>
            _journal.Add($"{item} for {UiView.Data.StateModel.InventoryContext} {UiView.SelectionModel.ItemTargetId}"));
        _button.RequestHelpSignal.AddListener((context, _) => _journal.Add($"help for {context}"));
        // TrimEnd removes the space that an empty target leaves, as for the ceremony.
        _button.OpenInventorySignal.AddListener((context, _, _, _) => _journal.Add($"items for {context} {UiView.SelectionModel.ItemTargetId}".TrimEnd()));
    }

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(SpeedUpBuilding, 300, true, "Finish for free", "ITEM_SPEEDUP_FREE for SpeedUpBuilding 7")]
    [InlineData(SpeedUpBuilding, 301, true, "Get help", "help for SpeedUpBuilding")]
    [InlineData(SpeedUpBuilding, 301, false, "Speed up", "items for SpeedUpBuilding 7")]
    [InlineData(SpeedUpBuilding, 1, false, "Finish for free", "")]
    [InlineData(SpeedUpHeal, 60, true, "Get help", "help for SpeedUpHeal")]
    [InlineData(SpeedUpTrain, 60, true, "Speed up", "items for SpeedUpTrain TROOP_T1_DAMAGER")]
    [InlineData(SpeedUpCeremony, 60, true, "Speed up", "items for SpeedUpCeremony")]
    public void Offers_the_cheapest_way_and_takes_it_once(UiInventoryContext work, int rest, bool hasAllies, string caption, string deed)
    {
        if (hasAllies) Get<PlayerModel>().Initialize(new() { id = 7, alliance = new() { id = 3 } }, vipLevelUp: false);
        Show(work, rest);
        // 300 seconds are still free and 301 are not. Allies help with building and healing here,
        // while training and the ceremony go to items. With 1 second left the free offer is shown,
        // yet the clicks send no signal.
        _rig.Rig.Click(_rig.Rig.Label(caption));
        // A second click must not send the signal again.
        _rig.Rig.Click(_button);
        Assert.Equal(deed, string.Join(", ", _journal));
        Assert.Equal(Invalid, UiView.Data.StateModel.InventoryContext);
    }

    [Fact]
    public void Sparkles_while_the_guardian_gives_the_free_time()
    {
        Get<StartupDataModel>().GetStaticGuardianDataByName(GUARDIAN)!.skills =
        [
            new() { target = Shr.ModifierTarget.ModifierTarget_FREE_SPEED_UP_TIME, isCityBoost = true },
        ];
        var sparks = _button.m_boostedButton!.m_particleSystem;
        Show(SpeedUpBuilding, 60);
        // The skill alone gives nothing while the player has no summoned guardian.
        Assert.False(sparks.IsAlive);
        Shr.PlayerInfo me = new() { id = 7 };
        Get<PlayerModel>().Initialize(me, vipLevelUp: false);
        Get<GuardiansModel>()
            .Initialize([new() { id = 1, guardianId = GUARDIAN, owner = me, state = Resp.GuardianState.GuardianState_SUMMONED, isCityGuardian = true }], []);
        // The button reacts to the new guardian without another Show.
        Assert.True(sparks.IsPlaying);
        // An hour exceeds the free time, so the sparks must end.
        Show(SpeedUpBuilding, 3600);
        Assert.False(sparks.IsAlive);
    }

    void Show(UiInventoryContext work, int rest)
    {
        // Building is identified by its slot and training by its troop; other work gets 0 and
        // INVALID.
        _button.SetInventoryContext(work, work == SpeedUpBuilding ? SLOT : 0, troopId: work == SpeedUpTrain ? UiTroopId.TROOP_T1_DAMAGER : UiTroopId.INVALID);
        _button.SetTargetTime(UiView.Data.ServerTimeModel.CurrentTime + rest);
        _rig.Rig.Step(2);
    }
}
