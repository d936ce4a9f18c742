/*
 * Puts widgets with a fixed function on a button and checks what they show and what a click sets
 * off. xUnit creates a new instance for each test case, so the constructor builds a fresh canvas,
 * look and button, and the test then adds its widget to them. Clicks go through Click and resource
 * needs through Require; both step the rig, because the widgets need frames to react. Outcomes are
 * read from the widgets, the visible texts, the inherited Log or the addresses the rig has opened.
 */
using Tarvenor.Client.Tests.Ui.Framework;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Injection;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>Tests buttons with a fixed function.</summary>
public sealed class ActionButtonTests : ScreenRig
{
    readonly ButtonPart _look;
    readonly UiButton _button;

    public ActionButtonTests()
    {
        var canvas = new SceneObject("Buttons", rect: true);
        canvas.Add<Canvas>(c => c.SortingOrder = 1000);
        canvas.Add<Raycaster>();
        _look = canvas.Button(ButtonKind.Yellow, "Go", price: "0");
        _button = _look.Add<UiButton>();
    }

    [Fact]
    public void The_mark_of_a_missing_resource_follows_what_the_screen_needs()
    {
        var mark = _look.SceneObject.Box("Mark").Add<Image>();
        _look.Add<UiMissingResourceButton>(missing =>
        {
            missing.m_type = UiResourceType.Gold;
            missing.m_image = mark;
        });
        Rig.Step(3);
        Assert.False(mark.Enabled);
        // No stock can exceed int.MaxValue, so gold counts as missing here whatever the sample
        // player owns. Before this call nothing was required and the mark was off.
        Require(UiResourceType.Gold, int.MaxValue);
        Assert.True(mark.Enabled);
        Click();
        Assert.Contains("No shop yet", Rig.VisibleTexts());
    }

    [Fact]
    public void The_profile_button_needs_a_player()
    {
        var profile = _look.Add<UiOpenPlayerProfileButton>(p => p.m_button = _button);
        Get<UiOpenPlayerProfileByIdSignal>().AddListener(id => Log.Add($"{id}"));
        // The first click comes before PlayerId is set and must log nothing. The second one logs
        // 12, so the list of a single entry proves both halves.
        Click();
        profile.PlayerId = 12;
        Click();
        Assert.Equal(["12"], Log);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_alliance_button_shows_its_content_to_members(bool isMember)
    {
        // Membership has to be in place before the widget is added, since the test changes nothing
        // afterwards that could make the content appear.
        if (isMember) SampleMembership.Join(Context.Root!.Binder, leads: false);
        var content = _look.SceneObject.Box("Content");
        _look.Add<UiJoinAllianceButton>(join =>
        {
            join.m_button = _button;
            join.m_content = content;
        });
        Rig.Step(3);
        Assert.Equal(isMember, content.ActiveSelf);
    }

    [Fact]
    public void The_leaderboard_link_names_its_target()
    {
        var link = _look.Add<UiLeaderboardsLink>(l => l.m_optionalButton = _button);
        Get<UiOpenLeaderboardsSignal>().AddListener((type, context, id) => Log.Add($"{type} {context} {id}"));
        // SetTarget takes the context before the type, while the signal hands its listener the
        // type before the context. The expected text "ByPower Alliance 5" follows the order of the
        // signal.
        link.SetTarget(UiLeaderboardContext.Alliance, UiLeaderboardType.ByPower, 5);
        Click();
        Assert.Equal(["ByPower Alliance 5"], Log);
    }

    [Theory]
    [InlineData("https://example.org/rules", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("base.ui.claim", false)]
    [InlineData("", false)]
    public void The_web_link_opens_only_web_addresses(string key, bool opens)
    {
        _look.Add<UiWeblinkButton>(link =>
        {
            link.m_button = _button;
            link.m_urlLocaKey = key;
        });
        Click();
        Assert.Equal(opens ? [key] : [], Rig.OpenedAddresses);
    }

    [Fact]
    public void The_march_button_shows_needed_stamina_and_takes_clicks_while_grey()
    {
        var group = _look.SceneObject.Box("Stamina");
        var start = _look.Add<UiMarchSetupStartButton>(march =>
        {
            march.m_button = _button;
            march.m_look = _look;
            march.m_staminaGroup = group;
            march.m_stamina = group.Text("", Theme.Small);
        });
        Rig.Step(3);
        // Without a stamina requirement the group is hidden. Requiring 15 must both reveal it and
        // fill in the number.
        Assert.False(group.ActiveSelf);
        Require(UiResourceType.Stamina, 15);
        Assert.Equal((true, "15"), (group.ActiveSelf, start.m_stamina.Value));

        bool isClicked = false;
        start.SetCallBack(_ => isClicked = true);
        start.SetButtonState(UiMarchSetupStartButton.MarchStartState.NotStartable);
        // A bare 9 is cast to the enum after NotStartable. The look must still be closed
        // afterwards, and the click must still reach the callback: grey is a matter of looks here
        // and does not block input.
        start.SetButtonState((UiMarchSetupStartButton.MarchStartState)9);
        Click();
        Assert.True(_look.Closed && isClicked);
    }

    void Require(UiResourceType resource, int amount)
    {
        UiView.Data.StateModel.SetRequiredResource(resource, amount);
        Rig.Step(3);
    }

    void Click()
    {
        // The steps before the click let a widget that was just added or changed settle. The 30
        // after it give the consequences time to show, such as the text "No shop yet", which is
        // read right after.
        Rig.Step(3);
        Rig.Click(_button);
        Rig.Step(30);
    }
}
