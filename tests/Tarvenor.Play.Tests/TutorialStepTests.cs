/*
 * Registers small tutorial blocks with the rig's server, starts them in the city and plays against
 * them with stray clicks, keys and lost requests. Each test builds its steps with Do, Action or
 * the PointAt helpers and hands them to Begin, which must add the block before the first login.
 * From then on input alternates with Run or Until, which give the game time to react. Progress is
 * read from Step, and the state of the tutorial's layer from IsBlocked and IsDimmed.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Tutorials;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MarchSetups.Presets;
using Tarvenor.Ui.Screens.Tutorials;
using static Tarvenor.Proto.Response.TutorialType;

namespace Tarvenor.Play.Tests;

/// <summary>Plays small tutorial blocks with unexpected input. The player must always be able to continue, or return to the previous state.</summary>
public sealed class TutorialStepTests : IDisposable
{
    /// <summary>
    /// Goes into the steps as text, and is compared as a number with the slot that the selection
    /// model holds.
    /// </summary>
    const int FARM = 25;
    /// <summary>
    /// Begin registers the block under this id, the tests restart it by the same id, and the server
    /// lists it in Finished once the block has ended.
    /// </summary>
    const string BLOCK = "TEST_BLOCK";

    readonly PlayRig _play = new();
    readonly TutorialPlayer _player;

    /// <summary>
    /// The player needs the finished rig, and a field initializer cannot refer to another instance
    /// field.
    /// </summary>
    public TutorialStepTests() => _player = new(_play);

    public void Dispose() => _play.Dispose();

    TutorialView View => _player.View;
    /// <summary>
    /// Gives the id of the current step. After the last one the tests expect "over", so no step
    /// here may have that id.
    /// </summary>
    string Step => _player.Step;
    /// <summary>
    /// Tells whether the click catcher is switched on at all, not where it lets clicks through. For
    /// a single place, ask IsDimmed.
    /// </summary>
    bool IsBlocked => View.m_clickCatcher.IsActiveAndEnabled;
    static DialogType Dialog => UiView.DialogManager!.GetCurrentDialogType();

    [Fact]
    public void Only_what_the_arrow_points_at_can_be_clicked()
    {
        // The two steps end by different input, so that Step shows which click has counted.
        Begin(TutorialType_IN_GAME, PointAtSlot("farm", FARM), Do("read", "UserClickAnywhere"));
        _play.Until(() => View.m_tutorialIndicator.IsSeen, "shown where to tap");
        Assert.Equal((true, false), (IsDimmed(TestRig.PointOf(_play.Rig.Label("Map"))), IsDimmed(_player.BelowArrow())));
        // The stray clicks are double ones, like the valid tap further down. Neither they nor
        // Escape may complete the step or open a dialog.
        foreach (var stray in new Vector2[] { new(60, 1040), new(1200, 60), new(960, 540) }) _play.Rig.DoubleClick(stray);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.Equal(("farm", DialogType.Invalid), (Step, Dialog));

        _play.Rig.DoubleClick(_player.BelowArrow());
        _play.Run(1);
        // The second half of the double click must be lost. If it counted as the "click anywhere"
        // of the next step, Step would already be "over".
        Assert.Equal(("read", FARM), (Step, UiView.SelectionModel.BuildingSlotId));
        _play.Rig.Click(new Vector2(960, 300));
        _play.Run(1);
        Assert.Equal(("over", false), (Step, IsBlocked));
        Assert.False(UiView.Ingame!.TutorialStepActive);
    }

    [Fact]
    public void An_element_that_never_appears_gives_the_player_back_his_city()
    {
        // The first step ends without input. The second wants an entry of a list that nobody has
        // opened, so its target cannot turn up.
        Begin(TutorialType_IN_GAME, Do("look", "UserWait", "0.5"), PointAtEntry("build"), Do("read", "UserClickAnywhere"));
        _play.Until(() => Step == "build", "at the second step");
        Assert.True(IsBlocked);
        _play.Run(6);
        Assert.False(IsBlocked);
        // The block starts again from its first step. Since the entry is still missing on the
        // second pass, it has to end then and not go round for good.
        _play.Until(() => Step == "look", "back at the beginning");
        _play.Until(() => Step == "over", "left in peace");
        Assert.False(IsBlocked);
        _play.ClickBuilding(FARM);
        _play.Until(() => Dialog == DialogType.ProductionInfo, "free again");
    }

    /// <summary>A new scene can be there before the old screen has faded out. A click on the loading screen would complete what nobody has seen.</summary>
    [Fact]
    public void No_step_begins_behind_the_loading_screen()
    {
        var say = Do("read", "UserClickAnywhere");
        say.systemActions.Add(Action("SystemShowCharacterDialog", "", "map_1"));
        Begin(TutorialType_IN_GAME, say);
        // Leaves the city and starts the block while the login screen is up, so that the step is
        // due before the player could see it.
        UiScreenManager.Instance!.SelectScreen(UiScreenManager.Screen.Login);
        _player.Model.SetCurrentBlockImmediate(BLOCK, "", insertCurrentBlock: false);
        _play.Run(1);
        // The step waits for a click anywhere, so what notices touches must still be off here, a
        // second after the start.
        Assert.False(View.m_touchNotifier.SceneObject.ActiveSelf);
        UiScreenManager.Instance.SelectScreen(UiScreenManager.Screen.Ingame);
        _play.Run(1);
        _player.AssertSpeakerIsSeen();
    }

    [Fact]
    public void A_step_that_blocks_everything_ends()
    {
        // The button does not exist and all input is blocked, so nothing the player does could
        // complete the step. The test sends no input either: the step has to give up by itself.
        var step = Do("stuck", "UserSelectButton", "no_such_button");
        step.systemActions.Add(Action("SystemBlockAllInput"));
        Begin(TutorialType_IN_GAME, step);
        Assert.True(IsBlocked);
        _play.Until(() => !IsBlocked, "able to click again");
    }

    [Fact]
    public void A_lost_order_ends_in_a_new_login_during_the_onboarding()
    {
        Begin(TutorialType_ONBOARDING, PointAtSlot("farm", FARM), Do("read", "UserClickAnywhere"));
        _play.Until(() => View.m_tutorialIndicator.IsSeen, "shown where to tap");
        _player.LoseOrder();
        _play.Run(2);
        _play.ClickBuilding(FARM);
        // Which dialog opens does not matter. That one opens shows that the click on the farm got
        // through.
        _play.Until(() => Dialog != DialogType.Invalid, "free to play");
    }

    [Fact]
    public void The_end_of_a_block_is_known_to_the_server_in_spite_of_a_lost_request()
    {
        Begin(TutorialType_ONBOARDING, Do("read", "UserClickAnywhere"));
        // Kept from before the loss. If it still exists at the end, the lost request was made good
        // without replacing the tutorial's view.
        var view = View;
        // Has to come before Follow, since it is the next matching request that gets lost.
        _play.LoseNext("stepFinished");
        _player.Follow();
        // Asks the server's own table, because the client may take the block for finished before
        // the server has heard of it.
        _play.RunUntil(() => _play.Ask(world => world.Table<TutorialRow>().All.Any(row => row.Finished.Contains(BLOCK))), 5, "known to the server");
        Assert.True(view.Exists());
    }

    [Fact]
    public void A_click_on_the_speaker_or_on_a_message_reaches_nothing_behind_it()
    {
        var say = Do("read", "UserClickAnywhere");
        say.systemActions.Add(Action("SystemShowCharacterDialog", "", "map_1"));
        Begin(TutorialType_IN_GAME, say);
        var behind = View.Transform.Parent!.SceneObject.Box("Behind");
        // Takes the tutorial's place among its siblings, so that the button lies right behind the
        // view.
        behind.Transform.SiblingIndex = View.Transform.SiblingIndex;
        behind.Add<EmptyGraphic>();
        int clicks = 0;
        behind.Add<Button>().Clicked += () => clicks++;
        _play.Run(1);
        _play.Rig.Click(View.m_tutorialDialogText);
        _play.Run(1);
        // The click on the text completes the step, but must not be passed on to the button as
        // well.
        Assert.Equal(("over", 0), (Step, clicks));

        // From here on the tutorial lets clicks on the button through, so the message box alone
        // can shield it.
        View.AllowClickOnlyFor(behind, isUi: true);
        UiView.MessageBox!.ShowInfo("base.errors.error", "base.errors.general_message");
        _play.Click("OK");
        Assert.Equal(0, clicks);
        _play.Run(1);
        _play.Rig.Click(behind);
        // Also proves that the button works, without which the zeros above would mean nothing.
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_keys_lead_from_one_text_of_the_speaker_to_the_next()
    {
        var steps = new[] { "one", "two", "three" }.Select(id => Do(id, "UserClickAnywhere")).ToArray();
        foreach (var step in steps) step.systemActions.AddRange([Action("SystemBlockAllInput"), Action("SystemShowCharacterDialog", "", "map_1")]);
        Begin(TutorialType_IN_GAME, steps);
        _play.Run(1);
        // Two presses must lead one step on: from "one", the first Enter gives "two", and the
        // second may not give "three". After a second the next pair counts again.
        foreach (string next in new[] { "two", "three", "over" })
        {
            _play.Rig.Key(Key.Enter);
            _play.Rig.Key(Key.Enter);           // too early for the next text
            _play.Run(1);
            Assert.Equal(next, Step);
        }
    }

    [Fact]
    public void All_but_the_control_below_the_arrow_is_dimmed()
    {
        var step = Do("map", "UserSelectButton", "action_btn_map");
        step.systemActions.Add(Action("SystemBlockAllInputExceptButton", "action_btn_map"));
        Begin(TutorialType_IN_GAME, step);
        _play.Until(() => View.m_clickCatcher.IsHighlighting, "shown where to click");
        // IsDimmed takes the renderer's alpha into account, so a shade that is still fading in
        // could pass for none.
        _play.Run(0.5);
        Assert.Equal((false, true), (IsDimmed(TestRig.PointOf(_play.Rig.Label("Map"))), IsDimmed(TestRig.PointOf(_play.Rig.Label("Inventory")))));
    }

    [Theory]
    [InlineData("hunt_resource", true, "SystemOpenDialog", "Watchtower")]
    [InlineData("palace_confirm_btn", false, "SystemPalaceLevelUpgrade")]
    public void Dialogs_are_dimmed_around_the_control_below_the_arrow_but_celebrations_shine(string button, bool isDimmed, string action, string parameter = "")
    {
        var step = Do("click", "UserSelectButton", button);
        step.systemActions.AddRange([Action(action, parameter), Action("SystemBlockAllInputExceptButton", button)]);
        Begin(TutorialType_IN_GAME, step);
        _play.Until(() => View.m_clickCatcher.IsHighlighting, "shown where to click");
        // The catcher is highlighting in both cases. What differs is the alpha of its colour:
        // above 0 over the dialog, 0 over the celebration.
        Assert.Equal(isDimmed, View.m_clickCatcher.m_image.Color.A > 0);
    }

    /// <summary>Both a window of the dialog itself and an overlay lie below the tutorial's layer.</summary>
    [Fact]
    public void Speaker_and_arrow_are_hidden_while_a_window_covers_what_they_show()
    {
        var step = Do("march", "UserOpenAnyDialog");
        step.systemActions.AddRange([Action("SystemShowCharacterDialog", "", "gather_2"), Action("SystemHighlightButton", "setup_army_attack_btn", "0")]);
        // The step "farm" blocks nothing, so the test can walk to the march dialog while it waits.
        // The step "march" is then started there by its id.
        Begin(TutorialType_IN_GAME, Do("farm", "UserSelectBuildingSlot", $"{FARM}"), step);
        var map = new MapPlayer(_play);
        map.Enter();
        map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        _play.Click("Attack");
        _play.WaitFor(DialogType.MarchSetup);
        _player.Model.SetCurrentBlockImmediate(BLOCK, "march", insertCurrentBlock: false);
        _play.Until(() => View.m_tutorialIndicator.IsSeen, "shown where to click");
        _player.AssertSpeakerIsSeen();

        _play.Rig.Click(_play.Rig.FindAll<UiMarchSetupPresetSlot>().First(slot => slot.SceneObject.ActiveInHierarchy));
        _play.Until(() => _play.Sees("New preset"), "asked for a name");
        Assert.False(IsSpeakerSeen());
        _play.Click("Cancel");
        _play.Run(1);
        _player.AssertSpeakerIsSeen();

        UiView.OverlayStack!.Push(OverlayType.BecomeVip, null);
        // There is no Run before this line: the speaker must be gone as soon as the overlay is
        // pushed.
        Assert.False(IsSpeakerSeen());
        // The step ends when a dialog is opened, and neither the window nor the overlay may count
        // as one.
        Assert.Equal("march", Step);

        bool IsSpeakerSeen() => _play.Sees(View.m_tutorialDialogText.Value);
    }

    /// <summary>
    /// A place is dimmed if the shade is visible, does not hide the screen altogether, and has no
    /// window there. Colour and fade are multiplied: 0.5 at full strength gives 0.5 and counts, at
    /// a tenth 0.05 and does not. The place is converted first, since Window is in the shade's own
    /// coordinates.
    /// </summary>
    bool IsDimmed(Vector2 place)
    {
        var shade = View.m_clickCatcher.m_image;
        return shade.Color.A * shade.Renderer.Alpha is > 0.1f and < 0.6f
            && Rects.ScreenToLocal(shade.SceneObject.Rect!, place, camera: null, out var point) && !shade.Window.Contains(point);
    }

    /// <summary>The server sends the block with the first login, and the game starts it in the city.</summary>
    void Begin(Resp.TutorialType type, params Resp.TutorialStep[] steps)
    {
        var block = new Resp.TutorialBlock { id = BLOCK, order = 900, tutorialType = type };
        block.steps.AddRange(steps);
        // This is the data the server itself works with, so the block must be in it before
        // PlayUntilCity logs in.
        var definitions = _play.Server.Get<StaticDataBook>().Data;
        (definitions.tutorialData ??= new()).blocks.Add(block);
        _play.PlayUntilCity();
        // An empty step id means the first step; a test that wants another one passes its id
        // instead.
        _player.Model.SetCurrentBlockImmediate(BLOCK, "", insertCurrentBlock: false);
    }

    static Resp.TutorialStep PointAtSlot(string id, int slot)
    {
        // The condition, the arrow and the gap in the blocking must name the same slot, or the
        // arrow would lead to a place that does not take the click.
        var step = Do(id, "UserSelectBuildingSlot", $"{slot}");
        step.systemActions.Add(Action("systemhighlightbuildingslot", $"{slot}"));
        step.systemActions.Add(Action("SystemBlockAllInputExceptBuildingSlot", $"{slot}"));
        return step;
    }

    /// <summary>The construction list is not open.</summary>
    static Resp.TutorialStep PointAtEntry(string id)
    {
        var step = Do(id, "UserOpenAnyDialog");
        step.systemActions.Add(Action("SystemBlockAllInputExceptConstructionEntry", "BuildingType_FARM"));
        return step;
    }

    /// <summary>
    /// Makes a step that shows and blocks nothing by itself. Callers add system actions before they
    /// pass it to Begin.
    /// </summary>
    static Resp.TutorialStep Do(string id, string userAction, params string[] parameters) => new() { id = id, userAction = Action(userAction, parameters) };

    /// <summary>
    /// All parameters travel as text, numbers too, in the order given.
    /// </summary>
    static Resp.TutorialAction Action(string name, params string[] parameters)
    {
        var action = new Resp.TutorialAction { action = name };
        action.@params.AddRange(parameters);
        return action;
    }
}
