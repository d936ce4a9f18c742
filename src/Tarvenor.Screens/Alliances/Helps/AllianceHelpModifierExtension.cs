using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// Leaves out boosts that end: items, a sacrificed guardian and VIP time.
sealed class AllianceHelpModifierExtension : IModifierExtension
{
    public bool ShouldIgnore(long marchId, UiModifierSource source) => ModifierDataModel.IsTemporalBoostSource(UiEnumHelper.Convert(source));
    public void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum) { }
}
