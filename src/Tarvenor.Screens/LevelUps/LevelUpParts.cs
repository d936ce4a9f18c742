using Tarvenor.CityScene.Gfx;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>What the level-up screens share: a picture in rays of light above a stage, and one button below it.</summary>
static class LevelUpParts
{
    const float PICTURE = 200, RAYS = 1500, BUTTON = 264;

    /// <param name="stage">Holds the title; the caller adds what the level brings.</param>
    public static UiButton Celebration(this SceneObject window, UiBuildingType building, string titleKey, bool stopsPointer, out SceneObject stage) =>
        window.Celebration($"building/{building}", titleKey, "base.ui.claim", stopsPointer, out stage);

    /// <param name="icon">Group and key, such as "action/m_map".</param>
    /// <param name="stage">Holds the title; the caller adds what the level brings.</param>
    public static UiButton Celebration(
        this SceneObject window, string icon, string titleKey, string buttonKey, bool stopsPointer, out SceneObject stage)
    {
        var room = window.Column(Theme.Pad, name: "Frame");
        room.Get<VerticalLayout>()!.ChildAlign = Align.MiddleCenter;
        room.Plate(Looks.Dimmer, stopsPointer);

        var picture = room.Box("Picture").Sized(height: PICTURE);
        picture.Rays().SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(RAYS));
        var place = picture.Icon(icon, PICTURE).Transform.Parent!.SceneObject;
        var sparks = Glitter.On(place, perSecond: 14, new(PICTURE));
        sparks.PlayOnWake = false;
        place.Add<UiViewParticleSystem>(view => view.m_particleSystem = sparks);

        stage = room.Stage();
        stage.Text(UiTextTools.Localize(titleKey), Theme.Title with { Size = 56, Line = 64 }, Align.MiddleCenter, "Title");
        var button = room.Line(align: Align.MiddleCenter, name: "Foot").Button(ButtonKind.Yellow, UiTextTools.Localize(buttonKey), height: Theme.FootButton);
        button.SceneObject.Sized(width: BUTTON).CanFlash();
        button.Get<Button>()!.IsDefault = true;
        return button.Add<UiButton>();
    }
}
