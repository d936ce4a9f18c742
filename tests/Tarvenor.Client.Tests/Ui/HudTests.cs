/*
 * Tests the top bar of the loaded city: stocks, title, back button, value labels, clicks on stocks
 * and hiding. The constructor loads the scene and steps it before it looks up the bar. Tests
 * change models or send signals taken from Context.Root, or call the bar directly, and then step
 * the rig so that texts, colours and animations catch up. Where an assertion follows without a
 * step, the effect has to be immediate.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Application;
using Tarvenor.Injection;
using Tarvenor.Model.CityResources;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui;

/// <summary>Tests the top bar of the city with the sample player.</summary>
public sealed class HudTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly UiTopBar _bar;

    public HudTests()
    {
        _rig.Load("Hud.City");
        _rig.Step(2);
        _bar = _rig.Find<UiTopBar>("Top bar");
    }

    public void Dispose() => _rig.Dispose();

    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    string Amount(UiResourceType type) => _bar.GetResourceTextField(type)!.Value;

    [Fact]
    public void Stocks_tick_each_second_and_follow_the_server()
    {
        Assert.Equal("8,120", Amount(UiResourceType.Food));
        // The stock climbs without any new data, from 8,120 by four units in about two seconds;
        // 180 frames are the limit for the wait.
        _rig.StepUntil(() => Amount(UiResourceType.Food) == "8,124", maxFrames: 180);       // two units per second
        // A value set in the model replaces the amount that was counted up locally.
        Get<CityResourcesModel>().SetValue(new() { resourceName = "ResourceName_FOOD", amount = 5, maxAmount = 10 });
        _rig.Step();
        Assert.Equal("5", Amount(UiResourceType.Food));
    }

    [Fact]
    public void A_stock_that_is_too_small_for_the_open_screen_shows_it()
    {
        var food = _bar.GetResourceTextField(UiResourceType.Food)!;
        // Read before the requirement is set, so the last assertion needs no knowledge of the
        // usual colour.
        var enough = food.Color;
        Get<UiStateModel>().SetRequiredResource(UiResourceType.Food, 1_000_000);
        _rig.Step(2);
        Assert.Equal(Theme.Negative, food.Color);
        // A requirement of 0 is met by any stock and so takes the warning back.
        Get<UiStateModel>().SetRequiredResource(UiResourceType.Food, 0);
        _rig.Step(2);
        Assert.Equal(enough, food.Color);
    }

    [Fact]
    public void Title_and_stocks_share_the_bar()
    {
        _bar.SetTitle("Barracks 10", localize: false);
        _rig.Step(30);
        Assert.Contains("Barracks 10", _rig.VisibleTexts());
        Assert.DoesNotContain("Neferu", _rig.VisibleTexts());
        Assert.Equal(4, _bar.GetNumResourcesVisible());
        _bar.SetResourceTypes([.. Enum.GetValues<UiResourceType>()], animate: false);       // too many to leave space for a title
        _rig.Step(30);
        Assert.DoesNotContain("Barracks 10", _rig.VisibleTexts());
        // Title and stocks compete for space and the later call wins: the long row of stocks has
        // pushed the title out, and now the title removes the stocks.
        _bar.SetTitle("Barracks 10", localize: false);
        Assert.Equal(0, _bar.GetNumResourcesVisible());
        // When all dialogs are closed the bar returns to its own four stocks and usual text,
        // whatever the screens had set.
        Get<UiAllDialogsClosedSignal>().Dispatch();
        _rig.Step(30);
        Assert.Equal(4, _bar.GetNumResourcesVisible());
        Assert.Contains("Neferu", _rig.VisibleTexts());
    }

    [Fact]
    public void The_way_back_comes_and_goes_and_has_a_key()
    {
        int clicks = 0;
        Get<ApplicationModel>().IsHttpConnected = true;
        // The callback counts its calls and returns true, as the count is above 0 after each
        // increase.
        _bar.EnableButton(UiTopBar.ButtonMode.Close, _ => ++clicks > 0);
        _rig.Step(30);
        _rig.Click(_bar.m_buttonTransform);
        // Switching the bar off and on must neither run the callback again nor lose the button.
        _bar.SetActive(false);
        _bar.SetActive(true);
        Assert.Equal(1, clicks);
        // A new lambda is a different delegate from the one given to EnableButton, so the button
        // stays. Passing null removes it whoever enabled it.
        _bar.DisableButton(_ => true);                          // a button of another screen
        _rig.Step(30);
        Assert.True(_bar.m_button.SceneObject.ActiveSelf);
        _bar.DisableButton(null);
        _rig.Step(30);
        Assert.False(_bar.m_button.SceneObject.ActiveSelf);
    }

    [Fact]
    public void Every_value_can_be_shown()
    {
        _rig.Find<UiTopBar>("Top bar").SceneObject.Text("", Theme.Value, name: "Any value").Add<UiValue>();
        var value = _rig.Find<UiValue>("Any value");
        value.PreventHiddenTextField = true;
        // The loop takes its types from the enum, so a new member of DataType is tested without a
        // change here and fails as long as it shows "N/A".
        foreach (var type in Enum.GetValues<UiValue.DataType>().Except([UiValue.DataType.Invalid, UiValue.DataType.BuildingDestroyCost]))
        {
            // The resource, building and troop are set for each type, so that types which depend
            // on one of them have something to show.
            value.Set(type, UiResourceType.Food, UiBuildingType.Farm);
            value.OptionalTroopType = UiTroopId.TROOP_T1_DAMAGER;
            _rig.Step();
            Assert.True(value.m_text!.Value != "N/A", $"{type} is unknown");
        }
    }

    [Fact]
    public void Stocks_lead_to_where_there_is_more()
    {
        var opened = new List<string>();
        // Both listeners write to one list, so the comparison checks the order and the number of
        // signals as well: Gold leads to the inventory with an amount of 1, Ankh to the shop.
        Get<UiOpenInventorySignal>().AddListener((context, resource, _, amount) => opened.Add($"{context} {resource} {amount}"));
        Get<UiOpenShopSignal>().AddListener((offer, tag) => opened.Add($"shop {offer}{tag}"));
        _rig.Click(_bar.GetResourceView(UiResourceType.Gold)!);
        _rig.Click(_bar.GetResourceView(UiResourceType.Ankh)!);
        Assert.Equal(["ResourceType Gold 1", "shop None"], opened);
    }

    [Fact]
    public void Hiding_slides_and_the_tutorial_has_the_last_word()
    {
        _bar.Show(false, animated: true);
        // The bar is switched off when the slide has ended, so the frames have to pass first.
        _rig.Step(30);
        Assert.False(_bar.SceneObject.ActiveSelf);
        _bar.DisabledByTutorial = true;
        // The request is held back but remembered: as soon as the tutorial lets go, the bar is on
        // without another call of Show or a frame.
        _bar.Show(true, animated: true);
        _rig.Step(30);
        Assert.False(_bar.SceneObject.ActiveSelf);
        _bar.DisabledByTutorial = false;
        Assert.True(_bar.SceneObject.ActiveSelf);
    }
}
