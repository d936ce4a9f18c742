using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Views;

/// <summary>Tells the player about damaged map files. The log names the file and what is wrong with it.</summary>
public sealed class WmMapFileErrors
{
    bool m_hasMetDamagedSector, m_hasToldOfDamagedSector;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    public void OnMapUnreadable() => RoutineRunner.StartCoroutine(ReturnToCity());

    public void OnSectorUnreadable()
    {
        m_hasMetDamagedSector = true;
        TellOfDamagedSector();
    }

    /// <summary>The rest of the map stays usable, so once is enough.</summary>
    public void TellOfDamagedSector()
    {
        if (!m_hasMetDamagedSector || m_hasToldOfDamagedSector || !ApplicationModel.OnMap) return;
        m_hasToldOfDamagedSector = true;
        ShowError("base.errors.map_sector_unreadable");
    }

    /// <summary>Waits a frame, because the switch to the map is still being announced.</summary>
    IEnumerator ReturnToCity()
    {
        yield return null;
        SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
        while (ApplicationModel.InSceneTransition) yield return null;
        ShowError("base.errors.map_unreadable");
    }

    static void ShowError(string key) => UiView.MessageBox?.ShowInfo("base.errors.error", key, "base.ui.OK", null);
}
