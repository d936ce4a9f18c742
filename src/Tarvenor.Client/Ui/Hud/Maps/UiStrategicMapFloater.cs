using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Zooms the world map out into the strategic map.</summary>
public sealed class UiStrategicMapFloater : UiFloater
{
    [Inject] public WmSnapToMinimapSignal SnapToMinimapSignal { get; set; }
    [Inject] public WmCancelAutomatedTasksSignal CancelAutomatedTasksSignal { get; set; }

    public override bool OnClick(UiButton button)
    {
        base.OnClick(button);
        DialogManager?.CloseAll(immediate: false);
        CancelAutomatedTasksSignal.Dispatch(null);      // a flight would delay the zoom, and select its target below the strategic map
        SnapToMinimapSignal.Dispatch();
        return true;
    }

    protected override void OnEnabled()
    {
        if (Application.OnMap) m_caption!.Value = UiTextTools.Localize("base.map.strategic_map");
        base.OnEnabled();
    }
}
