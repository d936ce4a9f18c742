/*
 * Assembles the objects of a filter popup in code and connects them to a `UiFilterComponent`,
 * which opens and closes it. Click catcher and popup both start inactive, and
 * `UiFilterComponent.Open` activates them. `Option` makes the one row that the list uses as the
 * template for its entries.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>Builds the filter popup.</summary>
public static class FilterParts
{
    const float WIDTH = 440, ICON = Theme.Row56 - Theme.Gap;

    /// <summary>A popup in the centre of the screen object, which it covers with a click catcher while it is open.</summary>
    public static UiFilterComponent FilterPopup(this SceneObject screen)
    {
        var root = screen.Box("Filter").Free();
        var outside = root.Box("Outside");
        outside.Plate(Looks.Dimmer, stopsPointer: true);
        outside.SetActive(false);

        var popup = root.Column(Theme.Tight, new(Theme.Gap), "Popup");
        // The width is fixed at 440. The height of 0 is only a start, as the fitter leaves the
        // horizontal size alone and sets the vertical one.
        popup.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(WIDTH, 0));
        popup.Add<SizeFitter>(fitter => fitter.Horizontal = SizeFit.Free);
        popup.Plate(Looks.Menu, stopsPointer: true);
        var title = popup.Text("", Theme.Heading, Align.MiddleCenter, "Title");
        var options = popup.Column(Theme.Tight, name: "Options");
        var list = options.Add<UiFilterList>(l =>
        {
            l.m_entry = Option(options);
            l.m_activateGradientIndicator = false;
        });
        var animator = popup.OpensAndCloses<UiOpenCloseAnimator>();
        popup.SetActive(false);

        // Sits on the root, not on the popup, so that hiding the popup does not disable it and end
        // its subscriptions.
        return root.Add<UiFilterComponent>(filter =>
        {
            filter.m_clickCatcher = outside.Add<ClickCatcher>();
            filter.m_titleText = title;
            filter.m_filterList = list;
            filter.m_openCloseAnimator = animator;
        });
    }

    static UiFilterEntry Option(SceneObject list)
    {
        var entry = list.EntryRow<UiFilterEntry>(Theme.Row56);
        // Icon and text are placeholders, which `UiFilterEntry.UpdateContent` replaces or hides
        // for each option.
        entry.m_image = entry.SceneObject.Icon("slot/default", ICON);
        entry.m_text = entry.SceneObject.Text("", Theme.Body);
        entry.m_text.SceneObject.Flexible();
        entry.m_selectIndicator = entry.SceneObject.Sign(Sign.Check, Theme.Gold400);
        return entry;
    }
}
