/*
 * Builds two independent things for the equipment tab. Flights makes a layer with a hidden piece
 * of gear as the template for flying ones, and ChangedBonuses makes a list whose row fades in and
 * out while its number counts. Both only create and connect components. The equipment tab places
 * the list and gives the flights their slots, gear list and inventory afterwards.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Builds the animated parts of the equipment tab: flying gear, and counting bonuses.</summary>
static class FlightParts
{
    /// <summary>The width of the list of changed bonuses.</summary>
    public const float CHANGES = 400;

    const float FLIGHT_SECONDS = 0.5f, ICON = 96, ROW_SECONDS = 2.4f;

    /// <summary>
    /// The order counts: the first style is for a gain, the second for a loss.
    /// </summary>
    static readonly UiStyleSelector.Styles s_valueStyles =
        new(new UiTextStyle { Color = Theme.Positive }, new UiTextStyle { Color = Theme.Negative });

    public static GearFlights Flights(this SceneObject screen)
    {
        var layer = screen.Box("Flights");
        // One configuration serves both the template and GearFlights, so a flight has the same
        // duration for both. Alpha is off, so pieces do not fade on their way.
        var flight = layer.Add<UiAnimationConfig>(config => (config.m_duration, config.m_useAlpha) = (FLIGHT_SECONDS, false));
        var piece = layer.GearIcon(ICON);
        piece.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(ICON));
        // Only a template, so it must not be seen itself.
        piece.SceneObject.SetActive(false);
        // Half the icon's size, 48, matches the burst to the piece.
        var sparks = Glitter.BurstOn(piece.SceneObject, new(ICON / 2));
        var template = piece.Add<UiGuardianEquipAnimationController>(c => (c.m_flight, c.m_sparks) = (flight, sparks));
        var leaving = layer.Add<UiAnimationControllerBase>();
        return layer.Add<GearFlights>(f => (f.m_pieceTemplate, f.m_leavingPieces, f.m_flight) = (template, leaving, flight));
    }

    /// <summary>The list of bonuses that the last change of gear has affected.</summary>
    public static UiGuardianGearStatsChangedList ChangedBonuses(this SceneObject parent)
    {
        var list = parent.Column(Theme.Tight, name: "Changed bonuses").Sized(width: CHANGES);
        var row = Bonus(list);
        return list.Add<UiGuardianGearStatsChangedList>(l =>
        {
            l.m_entry = row;
            l.m_activateGradientIndicator = false;
        });
    }

    static UiGuardianGearStatsChangedEntry Bonus(SceneObject list)
    {
        var row = list.Row(Theme.Row56, "Bonus").SceneObject;
        // The rows lie outside the tab, over other parts of the screen, and must not catch clicks
        // meant for those.
        var visibility = row.Add<CanvasGroup>(group => group.BlocksPointer = false);
        var sign = row.Sign(Sign.House, Theme.Gold400, Theme.SmallSign);
        var name = row.Text("", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        var value = row.Text("", Theme.Value, Align.MiddleRight, "Value");
        value.Get<LayoutElement>()!.MinWidth = -1;
        // The house comes first and the fight second, in the order of the switcher's name, city or
        // battle.
        var use = Switch(sign, new(new UiImageStyle { Image = new(Art.Of(Sign.House)) }, new UiImageStyle { Image = new(Art.Of(Sign.Fight)) }));
        var change = Switch(value, s_valueStyles);
        row.Add<UiAnimationConfig>(config =>
        {
            // Position and scale stay out of it, so the animation leaves the row where the column
            // has placed it.
            config.m_usePosition = config.m_useScale = false;
            config.m_duration = ROW_SECONDS;
            // Keys are shares of the duration. Of 2.4 seconds, the row fades in for 0.24, stays
            // fully visible until 2.04 and is gone at the end.
            config.m_alpha = new(new(0, 0), new(0.1f, 1), new(0.85f, 1), new(1, 0));
        });
        var animation = row.Add<UiAnimationController>();
        // Writes into the same text that the entry holds as m_value, so the number counts in
        // place.
        var counter = row.Add<UiNumberCounterAnimation>(c => c.m_text = value);
        return row.Add<UiGuardianGearStatsChangedEntry>(entry =>
        {
            entry.m_name = name;
            entry.m_value = value;
            entry.m_cityOrBattleSwitcher = use;
            entry.m_positiveNegativeSwitcher = change;
            entry.m_animation = animation;
            entry.m_visibility = visibility;
            entry.m_counter = counter;
        });
    }

    /// <summary>
    /// The selector knows the styles and the target's skin, and the switcher controls the selector.
    /// Both sit on the target, and the selector is made first because the switcher needs it in its
    /// list.
    /// </summary>
    static UiStyleSwitcher Switch(Graphic target, UiStyleSelector.Styles styles)
    {
        var selector = target.Add<UiStyleSelector>(s => (s.m_target, s.m_styles) = (target.Skin(), styles));
        return target.Add<UiStyleSwitcher>(s => s.m_selectors = [selector]);
    }
}
