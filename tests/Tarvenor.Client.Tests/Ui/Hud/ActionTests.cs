/*
 * Tests action buttons in the loaded city scene: which ones a row offers, where they stand, and
 * what their badges and costs show. The constructor loads the scene, finds the canvas through the
 * top bar, initializes the start data and selects a building slot. Make then builds each widget on
 * a panel of that canvas. Models come from Context.Root and UiView and are changed directly; the
 * widgets follow when the rig steps.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Missions;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiActionButtonType;

namespace Tarvenor.Client.Tests.Ui.Hud;

/// <summary>Tests action buttons and their rows with the sample player.</summary>
public sealed class ActionTests : IDisposable
{
    /// <summary>
    /// Id of the building slot that the constructor selects; GetBySlotId and GetMaxLevel are called
    /// with it too.
    /// </summary>
    const int OBELISK = 5;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly SceneObject _canvas;

    public ActionTests()
    {
        _rig.Load("Hud.City");
        _rig.Step(2);
        _canvas = _rig.Find<UiTopBar>("Top bar").Transform.Parent!.SceneObject;
        Context.Root!.Binder.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        UiView.SelectionModel.BuildingSlotId = OBELISK;
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>Views wake after all of their parts have been created.</summary>
    T Make<T>(Func<SceneObject, T> build)
    {
        var panel = new SceneObject("Panel", rect: true);
        // Switched off until build has returned, so values such as m_defaultActions are set before
        // the components wake.
        panel.SetActive(false);
        panel.Transform.SetParent(_canvas.Transform, keepWorld: false);
        var made = build(panel);
        panel.SetActive(true);
        _rig.Step(2);
        return made;
    }

    /// <summary>
    /// A row has five places. Actions missing from m_actionOrder come first in the given order,
    /// then the listed ones; the last takes the fifth place and the others fill up from the left.
    /// In the second case this gives Mails, UpgradeBuilding, two gaps and MoveBuilding. On the map,
    /// UpgradeBuilding and DestroyBuilding are left out. In the fourth case, with six actions,
    /// MoreOptions gets no button.
    /// </summary>
    [Theory]
    [InlineData(false, "- - - - Mails", Mails)]
    [InlineData(false, "Mails UpgradeBuilding - - MoveBuilding", MoveBuilding, UpgradeBuilding, Mails)]         // actions without a defined position come first
    [InlineData(true, "Mails - - - MoveBuilding", MoveBuilding, UpgradeBuilding, DestroyBuilding, Mails)]
    [InlineData(false, "Map Inventory Mails Affairs Alliances", Map, Inventory, Mails, Affairs, Alliances, MoreOptions)]
    public void Last_action_of_a_panel_has_the_last_place(bool onMap, string places, params UiActionButtonType[] actions)
    {
        Context.Root!.Binder.Get<ApplicationModel>().CurrentSceneName = onMap ? GameConfig.SCENE_WORLDMAP : GameConfig.SCENE_ORBIT;
        var bar = Make(panel => panel.OverlayActionBar<UiOverlayActionBar>(b =>
        {
            b.m_defaultActions = actions;
            b.m_actionOrder = [UpgradeBuilding, MoveBuilding];
        }));
        // Hidden buttons stay in m_buttons and are printed as "-", so the text shows places and
        // not just the order.
        Assert.Equal(places, string.Join(' ', bar.m_buttons.Select(button => button.SceneObject.ActiveSelf ? button.GetAction().ToString() : "-")));

        // Mails is in each of the four cases, so it can be greyed out in all of them; Single also
        // proves that no other button is closed.
        bar.GreyOutAction(Mails, true);
        _rig.Step(2);
        Assert.Equal(Mails, Assert.Single(bar.m_buttons, button => button.m_look.Closed).GetAction());
    }

    [Fact]
    public void A_panel_offers_upgrades_up_to_the_highest_level()
    {
        var bar = Make(panel => panel.OverlayActionBar<UiOverlayActionBar>(b => b.m_defaultActions = [UpgradeBuilding, UseShield]));
        Assert.NotNull(bar.GetActionButton(UpgradeBuilding));

        var buildings = Context.Root!.Binder.Get<BuildingsModel>();
        var building = buildings.GetBySlotId(OBELISK)!;
        building.level = UiView.Data.BuildingDataProvider.GetMaxLevel(OBELISK);
        // Update hands the changed building back to the model. The bar is not called; it has to
        // notice the new level by itself within the next frames.
        buildings.Update(building);
        _rig.Step(2);

        Assert.Null(bar.GetActionButton(UpgradeBuilding));
    }

    /// <summary>
    /// The states are a bit mask with one bit for each building state. int.MaxValue has bits 0 to
    /// 30 set and so includes Upgrading, while the mask with the Idle bit alone does not. In the
    /// second case the state fits, but the flag is not switched on and the action is withheld.
    /// </summary>
    [Theory]
    [InlineData(int.MaxValue, "", true)]
    [InlineData(int.MaxValue, "NOT_SWITCHED_ON", false)]
    [InlineData(1 << (int)UiBuildingState.Idle, "", false)]
    public void Further_actions_go_by_state_and_switch(int states, string flag, bool offered) =>
        Assert.Equal(offered, new CustomAction(ParadeGround, states, flag).IsSet(UiBuildingState.Upgrading));

    /// <summary>
    /// Unread reports win over unread mails. With nothing unread, the kind that has any entries is
    /// chosen, and with read entries of both kinds nothing decides, so the result is null.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 5, 5, UiMailType.FarmingReport)]
    [InlineData(0, 1, 5, 5, UiMailType.Mail)]
    [InlineData(0, 0, 5, 0, UiMailType.FarmingReport)]
    [InlineData(0, 0, 0, 5, UiMailType.Mail)]
    [InlineData(0, 0, 5, 5, null)]
    public void Mail_opens_where_there_is_something_to_read(int unreadReports, int unreadMails, int reports, int mails, UiMailType? screen) =>
        Assert.Equal(screen, UiActionBar.GetMailScreen(unreadReports, unreadMails, reports, mails));

    [Fact]
    public void Badge_beats_only_when_more_is_waiting_than_before()
    {
        var button = Make(panel => panel.ActionButton());
        var missions = Context.Root!.Binder.Get<MissionsModel>();
        bool BeatsAt(int finished)
        {
            string[] all = ["PALACE_15", "FARM_9", "TREASURY_14"];
            missions.Initialize([.. all.Take(finished).Select(id => new Resp.Mission { id = $"MISSION_BUILD_{id}", state = Resp.MissionState.CLAIMABLE })]);
            // Setting the same action again makes the button count anew; it is the same button in
            // all calls, so it can compare with the count before.
            button.SetAction(Affairs);
            _rig.Step(6);
            bool beats = button.m_look.Badge.Transform.LocalScale.X > 1;
            // Lets a beat run out, or it could still be measured in the next call.
            _rig.Step(60);
            Assert.Equal(finished, button.m_look.Badge.Count);
            return beats;
        }
        // The calls run from left to right and depend on each other: 2 is the first count and does
        // not beat, 3 is more than 2 and beats, 1 is less than 3 and does not.
        Assert.Equal([false, true, false], [BeatsAt(2), BeatsAt(3), BeatsAt(1)]);
    }

    [Fact]
    public void Stamina_is_named_only_while_some_is_asked_for()
    {
        var costs = Make(panel => panel.Add<UiStaminaActionButton>(b =>
        {
            b.m_costs = panel.Text("", Theme.Value);
            // The label is also the one object in m_costDisplay, so its ActiveSelf tells whether
            // the button shows its costs.
            b.m_costDisplay = [b.m_costs.SceneObject];
        })).m_costs;
        Assert.False(costs.SceneObject.ActiveSelf);
        UiView.Data.StateModel.SetRequiredResource(UiResourceType.Stamina, 1200);
        _rig.Step(2);
        Assert.Contains("1,200", _rig.VisibleTexts());
    }
}
