/*
 * Converts the building type once in Prepare, then asks the building list for its entry in each
 * frame until ScrollTo returns an object.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a building in the construction list.</summary>
public sealed class SearchConstructionEntryAction : SearchingAction
{
    UiBuildingType m_type;

    protected override void Prepare(Resp.TutorialAction action) => m_type = UiEnumHelper.Convert(action.Member<Shr.BuildingType>(0));

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) =>
        view.ScrollTo(view.BuildingList?.GetEntryIfVisible(m_type)?.SceneObject);
}
