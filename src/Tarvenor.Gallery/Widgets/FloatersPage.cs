/*
 * Hangs a column of floating buttons over a city picture, built by one helper call per button, and
 * sets by hand the fields the chest and marches floaters need.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Small buttons over the city.</summary>
[SceneBuilder("Hud.Floaters")]
sealed class FloatersPage : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        canvas.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (BuiltIn.Load<Texture>("pictures/river_city"), false));
        var column = canvas.Column(name: "Floaters");
        column.Rect!.Hang(new(1, 0), Vector2.One, new(1, 0.5f), new(-Theme.Pad, 0), new(112, -2 * Theme.FrameTopY));
        column.GuardianReadyFloater();
        var chest = column.Floater<UiChestFloater>("resource/m_storageGold", "Chest", "Open");
        // Takes the chest's first child by position, so a change in the order of its children
        // moves the badge.
        chest.m_highlights = [chest.Transform.Child(0).SceneObject.Badge(1).SceneObject];
        column.TimeBoostsFloater();
        column.MarchesFloater().m_showWhenBuildingIsSelected = true;
    }
}
