/*
 * Reads the troop id once in Prepare, where an invalid one is logged, then looks for its entry
 * until ScrollTo returns an object.
 */
namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a kind of troops in the barracks.</summary>
public sealed class SearchTroopEntryAction : SearchingAction
{
    UiTroopId m_troop;

    protected override void Prepare(Resp.TutorialAction action) => m_troop = action.Member<UiTroopId>(0);

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) =>
        view.ScrollTo(view.TroopList?.GetTroopEntryByTroopId(m_troop)?.SceneObject);
}
