/*
 * Assembles gear icons, headers and the info card under a parent object, and wires the parts into
 * the fields of the components that later fill them. GearInfo builds on GearHeader, which builds
 * on GearIcon, while DisabledGearHeader puts together a reduced icon without border or padlock.
 * Texts that depend on the gear start empty until the components receive content. The style tables
 * are shared, so a change to one shows in every control that uses it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>Builds the controls that show gear.</summary>
static class GearParts
{
    const float LOCK = 32, RATING = 20;

    /// <summary>
    /// Neutral white, because the colour arrives later: from the gradient of an icon, the border's
    /// style or the dye of a card.
    /// </summary>
    static readonly Look s_iconFace = new(Looks.Fill(12, Color.White));
    /// <summary>
    /// Covers the two types that GearHeaderComponent sets: Default for a bound piece and Disabled
    /// for an unbound one.
    /// </summary>
    static readonly UiStyleSelector.Styles s_boundStyles =
        new(new UiTextStyle { Color = Theme.Sky }, Disabled: new UiTextStyle { Color = Theme.Sand300 });
    /// <summary>
    /// The order matters. GearRatings turns a better value into Selected, which takes the second
    /// style, and a worse one into Disabled, which takes the third.
    /// </summary>
    static readonly UiStyleSelector.Styles s_ratingStyles =
        new(new UiTextStyle { Color = Theme.Sand100 }, new UiTextStyle { Color = Theme.Positive }, new UiTextStyle { Color = Theme.Negative });

    public static GearIconComponent GearIcon(this SceneObject parent, float size)
    {
        var icon = parent.Box("Gear icon").Sized(size, size);
        icon.Plate(s_iconFace);
        var gradient = icon.Add<UiGradientColorModifier>();
        // Ignores the pointer, so the picture does not catch clicks meant for a control around the
        // icon.
        var picture = icon.Box("Picture").Add<Image>(i => i.PointerTarget = false);
        var border = icon.Box("Border").Plate(s_iconFace);
        var tier = Tier(icon);
        // Takes the parent of the symbol, because the whole holder has to be placed and switched
        // on or off, not just the picture inside it.
        var padlock = icon.Icon("symbol/lock", LOCK).Transform.Parent!.SceneObject;
        // Hangs the padlock by its top right corner on that of the icon, 4 units further right and
        // up, so that it juts out a little.
        padlock.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(4, 4), new(LOCK));
        return icon.Add<GearIconComponent>(c =>
        {
            c.m_image = picture;
            c.m_borderSkin = border.Skin();
            c.m_tierNumber = tier;
            c.m_tierNumberSkin = tier.Skin();
            c.m_background = gradient;
            c.m_lockDecoration = padlock;
        });
    }

    /// <summary>The icon with the name and the guardian on its right, in a line as high as the icon.</summary>
    public static GearHeaderComponent GearHeader(this SceneObject parent, float iconSize, TextKind? name = null)
    {
        var line = parent.Line(name: "Gear").Sized(height: iconSize);
        var icon = line.GearIcon(iconSize);
        var (title, bound) = line.Pair("", "", name);
        // The parent of the title is the block that holds both texts; being flexible, it takes the
        // width that the icon leaves.
        title.Transform.Parent!.SceneObject.Flexible();
        return line.Add<GearHeaderComponent>(h =>
        {
            h.m_icon = icon;
            h.m_name = title;
            h.m_nameFontSkin = title.Skin();
            h.m_boundToGuardian = bound;
            h.m_styleSelector = bound.Add<UiStyleSelector>(s =>
            {
                s.m_target = bound.Skin();
                s.m_styles = s_boundStyles;
            });
        });
    }

    /// <summary>The same header for gear that cannot be used, in grey.</summary>
    public static DisabledGearHeaderComponent DisabledGearHeader(this SceneObject parent, float iconSize)
    {
        var line = parent.Line(name: "Disabled gear").Sized(height: iconSize);
        var icon = line.Box("Gear icon").Sized(iconSize, iconSize);
        icon.Plate(Looks.RowOff);
        // The sprite is the same as for usable gear, since both icon components load it through
        // SetCraftingBookGearSprite. Only this material makes it grey.
        var picture = icon.Box("Picture").Add<Image>(i => (i.PointerTarget, i.Material) = (false, Art.Grey));
        var tier = Tier(icon);
        var (title, bound) = line.Pair("", "", Theme.Heading.In(Theme.Mist400), Theme.Label);
        title.Transform.Parent!.SceneObject.Flexible();
        return line.Add<DisabledGearHeaderComponent>(h =>
        {
            h.m_name = title;
            h.m_boundToGuardian = bound;
            h.m_icon = icon.Add<DisabledGearIconComponent>(i => (i.m_image, i.m_tierNumber) = (picture, tier));
        });
    }

    /// <summary>A card with everything about a piece.</summary>
    public static GearInfoComponent GearInfo(this SceneObject parent)
    {
        const float icon = 96;
        var card = parent.Column(Theme.Tight, new(Theme.Gap), "Gear info");
        var back = card.Plate(s_iconFace);
        // Taken out of the column's layout, so that it can stretch over the whole card instead of
        // becoming another row.
        var edge = card.Box("Edge").Free().Plate(new(Looks.Edge(12, 2, Color.White)));
        edge.SceneObject.Rect!.Stretch();
        var header = card.GearHeader(icon);
        var rows = card.Column(0, name: "Bonuses");
        var row = Modifier(rows);
        var power = card.Stat(UiTextTools.Localize("base.label.power"), "", "symbol/power");
        var powerRating = Rating(power);
        return card.Add<GearInfoComponent>(info =>
        {
            info.m_header = header;
            // The row built above is the template for the list's entries, so a change in Modifier
            // reaches every bonus on the card.
            info.m_modifierList = rows.Add<GearInfoModifierListComponent>(l => l.m_entryTemplate = row);
            info.m_power = power.Value;
            info.m_rarityBackgrounds = [back];
            info.m_rarityDecorations = [edge];
            info.m_powerRatingSwitcher = powerRating;
        });
    }

    /// <summary>
    /// Builds the row of one bonus with two independent switchers: one exchanges the sign, the
    /// other rates the value.
    /// </summary>
    static GearInfoModifierComponent Modifier(SceneObject rows)
    {
        var row = rows.Stat("", "", "symbol/power");
        var sign = row.Picture!;
        var use = row.Add<UiStyleSelector>(s =>
        {
            s.m_target = sign.Skin();
            // SetIsEconomyBoost sets the switcher's Selected for a city bonus, which picks the
            // second picture, the house. A battle bonus keeps the first.
            s.m_styles = new(Picture(Sign.Fight), Picture(Sign.House));
        });
        // A holder of its own for each switcher, because a control finds only the first one on its object.
        var switcher = sign.Add<UiStyleSwitcher>(s => s.m_selectors = [use]);
        var rating = Rating(row);
        return row.Add<GearInfoModifierComponent>(m =>
        {
            m.m_name = row.Label;
            m.m_value = row.Value;
            m.m_cityOrBattleSwitcher = switcher;
            m.m_positiveNegativeSwitcher = rating;
        });

        static UiImageStyle Picture(Sign sign) => new() { Image = new(Art.Of(sign)), PreserveAspect = true, Color = Theme.Gold400 };
    }

    /// <summary>Adds an arrow that points up for a better value and down for a worse one.</summary>
    static UiStyleSwitcher Rating(StatPart row)
    {
        // Both arrows start hidden, so an unrated row shows none. A neutral rating passes None,
        // which belongs to neither arrow.
        SceneObject better = Arrow(Sign.Up, Theme.Positive), worse = Arrow(Sign.Down, Theme.Negative);
        var colours = row.Value.Add<UiStyleSelector>(s =>
        {
            s.m_target = row.Value.Skin();
            s.m_styles = s_ratingStyles;
        });
        return row.Value.Add<UiStyleSwitcher>(s =>
        {
            s.m_selectors = [colours];
            s.m_selectedGameObjects = [better];
            s.m_disabledGameObjects = [worse];
        });

        SceneObject Arrow(Sign sign, Color color)
        {
            var arrow = row.SceneObject.Sign(sign, color, RATING).SceneObject;
            arrow.SetActive(false);
            return arrow;
        }
    }

    static Text Tier(SceneObject icon)
    {
        var tier = icon.Text("", Theme.Strong, Align.MiddleRight, "Tier");
        // Anchored to both lower corners, so the width is relative to the icon: at size 96 the
        // numeral's box is 96 - 8 = 88 wide. Its centre lies 4 left of the middle, so it spans 0
        // to 88 and leaves the gap of 8 at the right, where the text is aligned.
        tier.SceneObject.Rect!.Hang(new(0, 0), new(1, 0), new(0.5f, 0), new(-4, 2), new(-8, Theme.Strong.Line));
        (tier.Outline, tier.OutlineColor) = (2.5f, Theme.Night900);
        return tier;
    }
}
