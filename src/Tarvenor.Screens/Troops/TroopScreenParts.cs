/*
 * Extension methods and helpers that build widgets for troop screens and return them with their
 * components wired. TroopInfo is the largest: it puts together About, a description and two blocks
 * of values from the tables below, and gathers all values in one property group. The others build
 * the card of running work, the costs, the hint and the buttons of the foot. Each creates new
 * objects under the parent that it is given, so the order of calls sets the order on the screen,
 * and a second call adds a second copy.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Troops;
using Tarvenor.Ui.Widgets.Values;
using static Tarvenor.Ui.Widgets.Values.UiValue;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>Builds what the barracks, the hospital and the parade ground have in common.</summary>
static class TroopScreenParts
{
    /// <summary>
    /// The order here is the order on the screen, read row by row, two values to a row.
    /// </summary>
    static readonly (DataType Value, string Key, string Icon)[] s_troopStats =
    [
        (DataType.TroopFieldDamage, "base.label.attack", "modifier/MODIFIER_TROOP_FIELD_DAMAGE"),
        (DataType.TroopShield, "base.label.defense", "modifier/MODIFIER_TROOP_DEFENSE"),
        (DataType.TroopSiegeDamage, "base.troops.siege", "modifier/MODIFIER_TROOP_SIEGE_DAMAGE"),
        (DataType.TroopLootCapacity, "base.label.loot_capacity", "symbol/load"),
        (DataType.TroopSpeed, "base.label.march_speed", "symbol/speed"),
        (DataType.TroopUpkeep, "base.troops.upkeep", "resource/m_food"),
        (DataType.TroopPower, "base.label.power", "symbol/power"),
    ];

    /// <summary>
    /// Power is in both tables, since only one block is meant for a given kind of unit and each has
    /// to be complete in itself.
    /// </summary>
    static readonly (DataType Value, string Key, string Icon)[] s_fortificationStats =
    [
        (DataType.FortificationDamage, "base.label.attack", "modifier/MODIFIER_FORTIFICATION_DAMAGE"),
        (DataType.FortificationDefense, "base.label.defense", "modifier/MODIFIER_FORTIFICATION_DEFENSE"),
        (DataType.FortificationTotalAmount, "base.troops.on_the_walls", "attribute/Fortification"),
        (DataType.TroopPower, "base.label.power", "symbol/power"),
    ];

    /// <summary>Styles for the values of a troop, which the city guardian may boost.</summary>
    static readonly UiStyleSelector.Styles s_raisedByGuardian = new(AmountStyles.Plain, Boosted: AmountStyles.BoostedByGuardian);

    /// <param name="head">The line with the picture and the name, which has room for a button on its right.</param>
    public static UiTroopInfo TroopInfo(this SceneObject parent, out SceneObject head)
    {
        var block = parent.Column(Theme.Tight, name: "Troop");
        head = block.Line(name: "About");
        var (card, tier, attribute, amount) = About(head);
        var description = block.Lines("", Theme.Small, name: "Description");
        // Both calls of Stats append to this list. The group copies it, so it must be created
        // after them, or it would miss values.
        List<UiServerProperty> values = [];
        // Troops and fortifications get a block each, so that UiTroopInfo can treat them
        // separately, while the group covers the values of both.
        var ofTroops = Stats(block, s_troopStats, values);
        var ofFortifications = Stats(block, s_fortificationStats, values);
        var group = block.Add<UiServerPropertyGroup>(g => g.m_values = [.. values]);
        return block.Add<UiTroopInfo>(i =>
        {
            i.m_troopCard = card;
            i.m_tierFrame = tier;
            i.m_attribute = attribute;
            i.m_amount = amount;
            i.m_description = description;
            i.m_serverPropertyGroup = group;
            i.m_troopOnlyAttributes = ofTroops;
            i.m_fortificationOnlyAttributes = ofFortifications;
        });
    }

    /// <summary>The picture of a troop with its name, its tier and a line below them.</summary>
    public static (UiTroopSlot3 Card, UiTierLevelFrame Tier, Text Attribute, Text Amount) About(SceneObject line)
    {
        const float picture = 104;
        var card = line.TroopSlot(picture);
        var texts = line.Column(0, name: "Texts").Flexible();
        // The name lies outside the slot but belongs to it, so it is set along with the picture.
        card.m_troopName = texts.Text("", Theme.Subtitle, name: "Name");
        var kind = texts.Line(Theme.Tight, name: "Kind");
        var tier = kind.TierFrame();
        var attribute = kind.Text("", Theme.Strong.In(Theme.Sky), name: "Attribute");
        // The amount is created only here, after the line with tier and attribute, and thus lands
        // below it.
        return (card, tier, attribute, texts.Text("", Theme.Small, name: "In the city").Taller(Theme.Pad));
    }

    /// <summary>A list that takes the free height of the side panel, and no height while it is hidden.</summary>
    public static ScrollView TallList(this SceneObject content, float gap)
    {
        var scroll = content.List(gap);
        // The whole canvas is more than the panel has left, and a preferred height can be cut
        // down, so the list ends up with the room that remains.
        scroll.SceneObject.GetOrAdd<LayoutElement>().PreferredHeight = Theme.CanvasHeight;
        return scroll;
    }

    /// <summary>The card of a running training or healing. The caller fills `title`.</summary>
    public static (SceneObject Card, SceneObject Title, UiGenericProgressBar Bar, UiSpeedUpButton SpeedUp, UiButton Cancel) WorkCard(this SceneObject parent)
    {
        const float speedUpWidth = 200;
        var card = parent.Card(Theme.Gold400);
        card.Get<VerticalLayout>()!.Spacing = Theme.Tight;
        var line = card.Line(Theme.Tight, name: "Work");
        // Takes the width that the cancel and speed-up buttons leave, so these stay at the right
        // edge.
        var title = line.Line(12, name: "Title").Flexible();
        var cancel = line.Tool(Sign.Close, ButtonKind.Red);
        cancel.SceneObject.Name = "Cancel";
        var speedUp = line.SpeedUpButton();
        speedUp.SceneObject.Sized(speedUpWidth, Theme.Button);
        var bar = card.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        return (card, title, bar, speedUp, cancel.Add<UiButton>());
    }

    /// <summary>The costs side by side. The row of a resource that is not needed is hidden.</summary>
    public static UiCost[] Costs(this SceneObject parent, UiResourceType[] resources)
    {
        // The chained Selects create widgets while they are enumerated. The array below runs them
        // exactly once; passing the query on instead would build new rows at each enumeration.
        var line = parent.Shares(Theme.Row56, name: "Costs");
        return
        [
            .. resources.Select(resource => line.Price(Art.Of(resource), UiTextTools.GetResourceTypeName(resource)))
                .Select(look => look.SceneObject.Share().Add<UiCost>(c => c.m_look = look)),
        ];
    }

    /// <summary>A hint of up to three lines that explains why something cannot be done.</summary>
    public static (SceneObject Box, Text Text) Hint(this SceneObject parent, string text = "")
    {
        const float picture = 40;
        var box = parent.Line(padding: new(Theme.Gap, Theme.Gap, Theme.Tight, Theme.Tight), name: "Hint");
        box.Plate(Looks.Banner(Theme.Warning));
        box.Icon("symbol/warning", picture);
        // Created empty if no text is given; the caller keeps the returned text to fill it and the
        // box to show or hide the whole hint.
        var lines = box.Lines(text, Theme.Small.In(Theme.Sand100), most: 3, Align.MiddleLeft);
        lines.SceneObject.Share();
        return (box, lines);
    }

    /// <summary>
    /// The component goes on the same object as the look and drives the UiButton that
    /// BuildingParts.Button has put there; without that, m_button would be null. The price is
    /// passed so that there is one to update.
    /// </summary>
    public static UiInstantButton InstantButton(this SceneObject foot, string key)
    {
        var look = BuildingParts.Button(foot, "At once", ButtonKind.Instant, key, glyph: "resource/m_ankh", price: "0", height: Theme.PriceButton);
        return look.Add<UiInstantButton>(b =>
        {
            b.m_button = look.Get<UiButton>()!;
            b.m_look = look;
        });
    }

    /// <summary>
    /// Wired like InstantButton but without a price, because it opens the inventory and buys
    /// nothing by itself.
    /// </summary>
    public static UiOpenInventoryButton GetMoreButton(this SceneObject foot)
    {
        var look = BuildingParts.Button(foot, "Get more", ButtonKind.LightBlue, "base.label.buy_more", glyph: "resource/m_gold", height: Theme.PriceButton);
        return look.Add<UiOpenInventoryButton>(b =>
        {
            b.m_button = look.Get<UiButton>()!;
            b.m_look = look;
        });
    }

    /// <summary>A button that sparkles while the city guardian boosts `target`.</summary>
    public static UiBuyButton StartButton(this SceneObject foot, string key, UiModifierTarget target)
    {
        // Uses the plain Button rather than BuildingParts.Button, so the share of the row, the
        // name and the button component are added here. The component has to be a UiBoostedButton,
        // as BarracksScene casts m_button to it.
        var look = foot.Button(ButtonKind.Green, UiTextTools.Localize(key), Sign.Clock, price: "0", height: Theme.PriceButton);
        var o = look.SceneObject.Share();
        o.Name = "Start";
        // Created before the button, which keeps a reference to it.
        var sparks = Glitter.On(o, perSecond: 12, new(120, 20));
        var button = o.Add<UiBoostedButton>(b =>
        {
            b.m_isSubmitButton = true;
            b.m_targetType = target;
            b.m_particleSystem = sparks;
        });
        return o.Add<UiBuyButton>(b =>
        {
            b.m_button = button;
            b.m_look = look;
        });
    }

    /// <summary>
    /// Hands the text back so that the call can end a chain, as in the tuple that About returns.
    /// </summary>
    static Text Taller(this Text text, float height)
    {
        text.SceneObject.Sized(height: height);
        return text;
    }

    /// <summary>The values in two columns.</summary>
    static SceneObject Stats(SceneObject block, (DataType Value, string Key, string Icon)[] stats, List<UiServerProperty> values)
    {
        const float height = 48;
        var column = block.Column(0, name: "Values");
        // Chunk leaves a shorter last group: seven troop values make rows of 2, 2, 2 and 1, and
        // four fortification values make two full rows.
        foreach (var pair in stats.Chunk(2))
        {
            var line = column.Shares(height);
            foreach (var (type, key, icon) in pair)
            {
                var stat = line.Stat(UiTextTools.Localize(key), "", icon);
                stat.SceneObject.Share();
                // The selector comes before the UiValue, which refers to it to change the look of
                // a boosted value. All of them share one set of styles, so a change to it shows in
                // both blocks.
                var style = stat.Value.Add<UiStyleSelector>(selector =>
                {
                    selector.m_target = stat.Value.Skin();
                    selector.m_styles = s_raisedByGuardian;
                });
                // The tuple sets both fields in a single expression. The new value joins the
                // caller's list, which is how it gets into the property group.
                values.Add(stat.Value.Add<UiValue>(v => (v.m_dataType, v.m_optionalStyleSelector) = (type, style)));
            }
        }
        // The column is returned so that the whole block can be shown or hidden as one.
        return column;
    }
}
