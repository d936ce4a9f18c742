/*
 * Checks how widgets show values, prices, boosts, times and stock trends when the models behind
 * them change. The constructor loads the city HUD, feeds in the server's definitions and adds a
 * column where the tests put their widgets. Boost and Guard then set the modifiers and guardians,
 * Label, Value and Cost build the widgets, and a step lets them react before colours or texts are
 * read. Required reads the needs that cost widgets register in the shared state model, which shows
 * whether they clean up after themselves.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Modifiers;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Vocabulary.UiResourceType;
using DataType = Tarvenor.Ui.Widgets.Values.UiValue.DataType;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>Tests values, prices and boost styles with the sample player and the game server's definitions.</summary>
public sealed class ValueTests : IDisposable
{
    /// <summary>
    /// Used as a slot id. In the sample player's city this slot holds a farm of level 9.
    /// </summary>
    const int FARM = 25;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly SceneObject _page;

    public ValueTests()
    {
        _rig.Load("Hud.City");
        Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Step(2);
        // The column hangs under the loaded scene's canvas, so the scene has to be loaded before
        // this.
        _page = _rig.Find<Canvas>("Canvas").SceneObject.Column();
    }

    public void Dispose() => _rig.Dispose();

    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
    /// <summary>
    /// Reads the total that is shared by the whole interface, so a need that a widget fails to
    /// withdraw stays visible here.
    /// </summary>
    static int Required(UiResourceType resource) => UiView.Data.StateModel.GetRequiredResource(resource);

    /// <summary>
    /// Replaces the whole list of modifiers with a single one, so a second call also removes the
    /// boost set by the first.
    /// </summary>
    static void Boost(Shr.ModifierTarget target, Shr.ModifierSource source) =>
        Get<ModifierDataModel>().Initialize([new() { id = 9, appliesTo = target, source = source, value = new() { factor = 0.5f } }]);

    /// <summary>
    /// Makes the given guardian the sole one in the model, summoned and marked as the city's, so
    /// that its bonuses apply.
    /// </summary>
    static void Guard(string guardian) => Get<GuardiansModel>().Initialize(
        [
            new()
            {
                id = 1,
                guardianId = guardian,
                owner = new() { id = 7 },
                state = Resp.GuardianState.GuardianState_SUMMONED,
                level = 1,
                isCityGuardian = true,
            },
        ], []);

    Text Label() => _page.Text("", Theme.Value);

    /// <summary>
    /// The boost style is added before the value because the value needs a reference to it. Both
    /// sit on the same text, so the colour a test reads from the text is the one the boost style
    /// has chosen.
    /// </summary>
    UiValue Value(DataType type, UiResourceType resource = Invalid)
    {
        var text = Label();
        var boost = text.Add<UiBoostStyleBehaviour>(b => b.m_valueSkin = text.Skin());
        return text.Add<UiValue>(v =>
        {
            v.m_dataType = type;
            v.m_optionalResourceType = resource;
            v.m_optionalBoostStyleBehaviour = boost;
        });
    }

    [Theory]
    [InlineData(DataType.BuildingProductionPerHour, ModifierTarget_FOOD_PRODUCTION)]        // uses the provider's source
    [InlineData(DataType.TotalUpkeep, ModifierTarget_UPKEEP_REDUCTION)]                     // uses the widget's source
    [InlineData(DataType.TotalStorage, ModifierTarget_FOOD_STOREHOUSE_CAPACITY)]
    [InlineData(DataType.FreeSpeedUpTime, ModifierTarget_FREE_SPEED_UP_TIME)]
    public void A_value_takes_the_colour_of_who_raises_it(DataType type, Shr.ModifierTarget target)
    {
        var value = Value(type, Food);
        value.Set(type, FARM);
        // One widget goes through the three sources without another Set, so it has to follow the
        // modifier model by itself. Divine power gets the ordinary colour, so not every source is
        // marked.
        foreach (var (source, color) in new[]
        {
            (ModifierSource_CITY_GUARDIAN, Theme.Sky),
            (ModifierSource_ITEM_BOOST, Theme.Positive),
            (ModifierSource_DIVINE_POWER, Theme.Sand100),
        })
        {
            Boost(target, source);
            _rig.Step();
            Assert.Equal(color, value.m_text!.Color);
        }
    }

    [Fact]
    public void A_boost_is_followed_until_somebody_forces_a_source_or_a_style()
    {
        Text text = Label(), guardian = Label();
        var boost = text.Add<UiBoostStyleBehaviour>(b =>
        {
            b.m_valueSkin = text.Skin();
            b.m_cityGuardianBoostIndicator = guardian.SceneObject;
        });
        boost.SetBoostTarget(UiModifierTarget.ConstructionCost);
        _rig.Step();
        // No boost was set up here: the sample player already has one on construction cost that
        // comes from the city's guardian.
        Assert.Equal((Theme.Sky, true), (text.Color, guardian.SceneObject.ActiveSelf));
        // An empty list takes every modifier away, and both the colour and the indicator must go
        // back.
        Get<ModifierDataModel>().Initialize([]);
        _rig.Step();
        Assert.Equal((Theme.Sand100, false), (text.Color, guardian.SceneObject.ActiveSelf));

        boost.ForceBoostSource(UiModifierSource.CityGuardian);
        boost.ForceStyle(AmountStyles.Missing);
        _rig.Step();
        // The two forced settings work side by side: the style decides the colour, while the
        // source keeps the guardian's indicator on. An event type of None shows that the widget no
        // longer follows a boost.
        Assert.Equal((Theme.Negative, true, UiLogicEventType.None), (text.Color, guardian.SceneObject.ActiveSelf, boost.EventType));
    }

    [Fact]
    public void A_selector_shows_each_kind_of_boost_unless_another_state_is_forced()
    {
        var text = Label();
        var selector = text.Add<UiStyleSelector>(s =>
        {
            s.m_target = text.Skin();
            s.m_styles = new(AmountStyles.Plain, Disabled: AmountStyles.Missing);
        });
        var boost = text.Add<UiBoostStyleBehaviourStyleSelector>(b => b.m_styleSelector = selector);
        Assert.Equal(Theme.Positive, After(() => boost.ForceBoostSource(UiModifierSource.ItemBoost)));
        Assert.Equal(Theme.Sky, After(() => boost.ForceBoostSource(UiModifierSource.CityGuardian)));
        Assert.Equal(Theme.Sand100, After(() => boost.ForceBoostSource(UiModifierSource.Invalid)));
        Assert.Equal(Theme.Negative, After(() => boost.ForceStyleType(UiStyleType.Disabled)));

        // Runs the change, steps once so that the style can reach the text, and returns the
        // resulting colour.
        Color After(Action change)
        {
            change();
            _rig.Step();
            return text.Color;
        }
    }

    [Theory]
    [InlineData(DataType.TroopFieldDamage, UiStyleType.Boosted)]
    [InlineData(DataType.FortificationDefense, UiStyleType.Default)]
    public void A_troops_value_shows_that_the_guardian_of_the_city_raises_it(DataType type, UiStyleType style)
    {
        // Picks a guardian whose first battle bonus is troop field damage, so the damage row must
        // look boosted and the fortification row must not. First throws if the table has no such
        // guardian.
        Guard(GuardianTable.All.First(guardian => guardian.Battle[0] == ModifierTarget_TROOP_FIELD_DAMAGE).Id);
        var value = Value(type);
        value.m_optionalStyleSelector = value.Add<UiStyleSelector>();
        value.SetTroopType(UiTroopId.TROOP_T1_DAMAGER);
        _rig.Step();
        Assert.Equal(style, value.m_optionalStyleSelector.m_type);
    }

    [Fact]
    public void A_stock_that_is_too_small_looks_so_even_while_it_is_boosted()
    {
        Boost(ModifierTarget_FOOD_PRODUCTION, ModifierSource_ITEM_BOOST);
        var text = Label();
        text.Add<UiStyleByResourceState>(s =>
        {
            s.m_resourceType = Food;
            s.m_target = text.Skin();
            s.m_styleBoostedTemporal = AmountStyles.Boosted;
        });
        _rig.Step();
        Assert.Equal(Theme.Positive, text.Color);
        // The need is far above the stock of food. The boost is still active, so this shows that a
        // shortage takes precedence over it.
        UiView.Data.StateModel.SetRequiredResource(Food, 1_000_000);
        _rig.Step();
        Assert.Equal(Theme.Negative, text.Color);
    }

    [Fact]
    public void A_part_is_dressed_for_the_side_of_the_chosen_building()
    {
        var slot = new SceneObject("Slot");
        // The slot is switched off before Building is added, so the component never becomes active
        // and merely carries m_templeSide.
        slot.SetActive(false);
        slot.Add<Building>(b => b.m_templeSide = UiBuildingType.TempleOfWealth);
        Get<BuildingSlotModel>().AddSlot(FARM, slot);
        var skin = Label().Skin();
        skin.Add<UiStyleByTempleSide>(s =>
        {
            s.m_target = skin;
            s.m_styleWealth = AmountStyles.Boosted;
            s.m_styleDefault = AmountStyles.Plain;
        });
        Assert.Null(skin.m_style);
        // The selection is stored before the signal goes out, so a listener that reads the model
        // finds the same slot as in the signal. The style must be there when Dispatch returns, as
        // no step follows.
        UiView.SelectionModel.BuildingSlotId = FARM;
        Get<UiBuildingSelectedSignal>().Dispatch(FARM, default);
        Assert.Same(AmountStyles.Boosted, skin.m_style);
    }

    [Fact]
    public void A_time_takes_styles_only_in_pairs()
    {
        Text number = Label(), unit = Label();
        var time = _page.Add<UiTimeFormatter>(t =>
        {
            t.m_valueA = number;
            t.m_unitA = unit;
        });
        var boost = _page.Add<UiBoostStyleBehaviourTimeFormatter>(b => b.m_timeformatter = time);
        boost.ForceBoostSource(UiModifierSource.ItemBoost);
        // The style for the unit is missing, so the pair is incomplete and the forced style is
        // ignored. Both texts keep the colour of the item boost.
        boost.ForceTextStyle(AmountStyles.Missing, null);
        _rig.Step();
        Assert.Equal((Theme.Positive, Theme.Positive), (number.Color, unit.Color));

        time.m_valueStyleRegular = AmountStyles.Plain;
        time.m_unitStyleRegular = AmountStyles.BoostedByGuardian;
        time.m_valueStyleHighlight = AmountStyles.Missing;
        // The highlight has a style for the value but none for the unit, so the regular pair is
        // used for both texts even while highlighted.
        time.SetHighlighted(true);
        _rig.Step();
        Assert.Equal((Theme.Sand100, Theme.Sky), (number.Color, unit.Color));
    }

    [Fact]
    public void A_countdown_ends_once_for_each_end_and_not_while_it_is_hidden()
    {
        var display = _page.Line();
        var time = display.Add<UiTimeFormatter>(t =>
        {
            t.m_valueA = Label();
            t.m_unitA = Label();
        });
        var countdown = _page.Add<UiCountdown>(c => c.m_remainingTimeDisplay = time);
        long now = UiView.Data.ServerTimeDataProvider.CurrentTime;
        int ended = 0;
        // The end is already past, so the callback is due at once, and the 60 steps show that it
        // isn't repeated.
        countdown.Init(now - 5, () => ended++);
        _rig.Step(60);
        countdown.EndTime = now - 5;
        // Just the display is hidden, while the countdown itself sits on the active page. The end
        // moved to now + 1 must not be reported until the display is back, and is then reported
        // once.
        display.SetActive(false);
        countdown.EndTime = now + 1;
        _rig.Step(180);
        Assert.Equal(1, ended);
        display.SetActive(true);
        _rig.Step(180);
        Assert.Equal((2, 0), (ended, time.RemainingSeconds));
    }

    [Fact]
    public void A_stock_is_written_again_after_the_widget_has_shown_something_else()
    {
        var value = Value(DataType.TotalResourceAmount, Ankh);
        _rig.Step();
        // Going through another type leaves the amount of Ankh unchanged at 340. A widget that
        // skips writing because its amount is the same as before would keep showing the player's
        // power.
        value.Set(DataType.PlayerPower, Ankh, UiBuildingType.Invalid);
        _rig.Step();
        value.Set(DataType.TotalResourceAmount, Ankh, UiBuildingType.Invalid);
        _rig.Step();
        Assert.Equal("340", value.m_text!.Value);
    }

    [Fact]
    public void A_group_is_about_the_building_in_a_slot_and_its_cost_counts_while_it_is_shown()
    {
        UiValue name = Value(DataType.BuildingType), cost = Value(DataType.BuildingCreationCost, Gold);
        var group = _page.Add<UiServerPropertyGroup>();
        _rig.Step();
        group.SetSlotId(FARM, setTypeAndLevel: true);
        // Without delay the values are refreshed inside this call, which is why the asserts follow
        // without a step.
        group.NotifyDirty(delayed: false);
        Assert.Equal(("FARM", 9), (name.m_text!.Value, cost.OptionalBuildingLevel));
        // The cost does two things: it writes its amount and registers the same amount as
        // required. Disabling it must withdraw the need.
        Assert.Equal($"{Required(Gold):N0}", cost.m_text!.Value);
        Assert.True(Required(Gold) > 0);
        cost.Disable();
        Assert.Equal(0, Required(Gold));
    }

    /// <summary>
    /// The price and the price before reductions are compared with the stock. 340 is just enough,
    /// and 341 is missing even though the guardian lowered it from 400. The guardian marks a price
    /// as boosted even at 300 against 300, and a price of 0 is hidden unless the guardian helps.
    /// </summary>
    [Theory]                                        // the stock is 340
    [InlineData(340, 340, false, "plain")]
    [InlineData(341, 400, true, "missing")]
    [InlineData(300, 300, true, "boosted")]
    [InlineData(0, 200, true, "boosted")]
    [InlineData(0, 200, false, "hidden")]
    public void A_price_tells_whether_there_is_enough(int price, int before, bool guardianHelps, string shown)
    {
        var guardian = GuardianTable.All[0];
        if (guardianHelps) Guard(guardian.Id);
        var cost = Cost();
        // The price is tied to the target of this guardian's own city bonus, so the guardian set
        // above is the one that affects it.
        cost.Set(Ankh, UiEnumHelper.Convert(guardian.CityBoost), price, before);
        _rig.Step();
        var color = cost.m_look.Value.Color;
        // Hidden is tested first, because a cost that is switched off still has a text colour.
        Assert.Equal(shown, !cost.SceneObject.ActiveSelf ? "hidden" : color == Theme.Negative ? "missing" : color == Theme.Positive ? "boosted" : "plain");
    }

    [Fact]
    public void A_price_leaves_no_need_behind_when_it_changes_or_goes()
    {
        var cost = Cost();
        cost.Set(Gold, UiModifierTarget.Invalid, 500, 500);
        // Changing the resource must withdraw the 500 gold before the bricks are registered, or
        // both needs would stay. Set does this at once, without a step.
        cost.Set(Brick, UiModifierTarget.Invalid, 1_250_000, 1_250_000);
        Assert.Equal((0, 1_250_000, "1.25M"), (Required(Gold), Required(Brick), cost.m_look.Value.Value));
        Assert.Same(UiGfx.GetResourceIconPositive(Brick), cost.m_look.Picture.Sprite);
        // Switching off the parent page is enough to withdraw the need, though the cost itself
        // isn't touched.
        _page.SetActive(false);
        Assert.Equal(0, Required(Brick));
    }

    /// <summary>
    /// The maximum is 10, so a growing stock of 10 is full and shows Pause, while a shrinking one
    /// still shows Down. A loss of 0.5 an hour is small enough to count as Steady.
    /// </summary>
    [Theory]
    [InlineData(5, 2f, Sign.Up)]
    [InlineData(5, -0.5f, Sign.Steady)]
    [InlineData(10, 2f, Sign.Pause)]
    [InlineData(10, -2f, Sign.Down)]
    public void A_sign_tells_where_a_stock_is_heading(int stock, float perHour, Sign sign)
    {
        // The rate is given per hour but stored per second. The timestamp is the current time, so
        // no growth since the last change adds to the amount.
        Get<CityResourcesModel>().SetValue(new()
        {
            resourceName = "ResourceName_FOOD",
            amount = stock,
            maxAmount = 10,
            autoAddPerSecond = perHour / 3600,
            lastModificationTimestamp = UiView.Data.ServerTimeDataProvider.CurrentTime,
        });
        // The image starts with a sign that none of the cases expects, so a widget that does
        // nothing fails.
        var image = _page.Sign(Sign.Gem, Color.White);
        image.Add<UiUpkeepIndicator>(i => i.m_target = image).SetResource(Food);
        _rig.Step();
        Assert.Same(Art.Of(sign), image.Sprite);
    }

    /// <summary>
    /// Starts with the icon and text of Gold. Set replaces both, so a test can tell whether the
    /// look follows the resource.
    /// </summary>
    UiCost Cost()
    {
        var look = _page.Price(Art.Of(Gold), "Gold");
        return look.Add<UiCost>(c => c.m_look = look);
    }
}
