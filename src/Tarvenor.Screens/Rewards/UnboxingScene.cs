/*
 * Builds the widgets of the unboxing overlay and connects them to UiUnboxingDialog. Fill stacks
 * the chest, a stage with title, reward list and gear card, and a foot with three buttons. The
 * parts for rewards and for gear are both built here, and the dialog switches between them when it
 * gets its data. The dialog component is added last, when the parts that its fields refer to
 * exist.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Builds the unboxing overlay: the open chest with its contents, or the card of a piece of gear.</summary>
[SceneBuilder("Overlay.Unboxing")]
sealed class UnboxingScene : WindowScene
{
    const float CHEST = 240, RAYS = 1500, BUTTON = 264, CHEST_ICON = 72, GEAR = 440;

    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var room = window.Box("Frame");
        // Darker than other veils, because chests are opened over dialogs full of text. Taps go through it to the catcher of the stack.
        room.Plate(Looks.Plain(Theme.Night900.Faded(0.88f)));
        room.Add<VerticalLayout>(l => (l.Spacing, l.ChildAlign) = (Theme.Pad, Align.MiddleCenter));
        var chest = Chest(room);
        var stage = room.Stage();
        var head = stage.Line(align: Align.MiddleCenter, name: "Head");
        var icon = head.GameIcon(CHEST_ICON);
        var title = head.Text("", Theme.Title with { Size = 56, Line = 64 }, Align.MiddleCenter, "Title");
        var scroll = stage.Line(align: Align.MiddleCenter, name: "Contents").List();
        var list = scroll.Content!.SceneObject.GainedRewards();
        var gear = stage.Line(align: Align.MiddleCenter, name: "Gear").GearInfo();
        gear.SceneObject.Sized(width: GEAR);
        var foot = room.Line(align: Align.MiddleCenter, name: "Foot");
        // WayOut adds each button to the foot as it is called, so the order of these calls is the
        // order of the buttons.
        ButtonPart take = WayOut(ButtonKind.Yellow, "base.ui.claim"), close = WayOut(ButtonKind.DarkBlue, "base.ui.OK"),
            equip = WayOut(ButtonKind.Yellow, "base.guardians.Guardians");
        take.Get<Button>()!.IsDefault = true;
        equip.SceneObject.Name = "EquipButton";         // The tutorial finds the button by this name.
        window.Add<UiUnboxingDialog>(d =>
        {
            d.m_chest = chest;
            d.m_chestIcon = icon;
            d.m_contentTitle = title;
            d.m_list = list;
            // The dialog sizes and hides this outer frame, while m_list is the list inside its
            // scrolling content.
            d.m_listFrame = scroll.SceneObject;
            d.m_gearInfoComponent = gear;
            d.m_takeBtn = take.Get<UiButton>()!;
            d.m_takeGearBtn = close.Get<UiButton>()!;
            d.m_equipBtn = equip.Get<UiButton>()!;
            // The three buttons come from WayOut, so CanFlash has been called on each before its
            // Animator is read here.
            d.m_flashAnimators = [.. new[] { take, close, equip }.Select(button => button.Get<Animator>()!)];
        });

        // A local function, because it needs foot. The UiButton that it adds is the one fetched
        // above with Get<UiButton>.
        ButtonPart WayOut(ButtonKind kind, string key)
        {
            var button = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
            button.SceneObject.Sized(width: BUTTON);
            button.SceneObject.CanFlash();
            button.Add<UiButton>();
            return button;
        }
    }

    static SceneObject Chest(SceneObject room)
    {
        const float turn = 4, sparkleAfter = 0.6f, sparkleAgain = 3;      // degrees per second, and seconds
        // The box takes a height of 240 in the column, although the rays in its middle are 1500
        // across and reach far beyond it.
        var chest = room.Box("Chest").Sized(height: CHEST);
        var rays = chest.Rays().SceneObject;
        Middle(rays, RAYS);
        // At 4 degrees per second a full turn takes 90 seconds.
        rays.Add<UiImageRotate>(rotate => rotate.m_speed = turn);
        var treasure = chest.Treasure().SceneObject;
        Middle(treasure, CHEST);
        // The size is a third of the chest's, 240 / 3 = 80, and so follows a change of CHEST.
        var sparks = Glitter.BurstOn(treasure, new(CHEST / 3));
        treasure.Add<RewardSparklingController>(sparkles =>
            (sparkles.m_particleSystem, sparkles.m_secondsDelay, sparkles.m_repeatAfterSeconds) = (sparks, sparkleAfter, sparkleAgain));
        return chest;
    }

    /// <summary>
    /// The three points at 0.5 and the zero offset put the centre of the object on the centre of
    /// its parent, as a square with sides of the given size. The object must have a Rect.
    /// </summary>
    static void Middle(SceneObject o, float size) => o.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
}
