using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

// Tells the player about damaged map files. The log names the file and what is wrong with it.
public sealed partial class WmMediator
{
    bool m_hasMetDamagedSector, m_hasToldOfDamagedSector;

    [Inject] public WmMapUnreadableSignal MapUnreadableSignal { get; set; }
    [Inject] public WmSectorUnreadableSignal SectorUnreadableSignal { get; set; }

    void ListenToFileErrors()
    {
        Listen(MapUnreadableSignal, () => RoutineRunner.StartCoroutine(ReturnToCity()));
        Listen(SectorUnreadableSignal, OnSectorUnreadable);
        Listen(SetSceneActive, TellOfDamagedSector);        // the player's own sector is read while he is still in the city
    }

    /// Waits a frame, because the switch to the map is still being announced.
    IEnumerator ReturnToCity()
    {
        yield return null;
        SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
        while (ApplicationModel.InSceneTransition) yield return null;
        ShowError("base.errors.map_unreadable");
    }

    void OnSectorUnreadable()
    {
        m_hasMetDamagedSector = true;
        TellOfDamagedSector();
    }

    /// The rest of the map stays usable, so once is enough.
    void TellOfDamagedSector()
    {
        if (!m_hasMetDamagedSector || m_hasToldOfDamagedSector || !ApplicationModel.OnMap) return;
        m_hasToldOfDamagedSector = true;
        ShowError("base.errors.map_sector_unreadable");
    }

    static void ShowError(string key) => UiView.MessageBox?.ShowInfo("base.errors.error", key, "base.ui.OK", null);
}
