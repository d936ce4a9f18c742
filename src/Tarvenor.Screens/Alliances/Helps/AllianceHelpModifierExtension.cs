/*
 * Makes a modifier calculation skip the sources that ModifierDataModel counts as temporal,
 * whatever the march, and leaves the accumulated sums untouched. The sent requests use it to find
 * their unboosted limit.
 */
using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>Excludes temporary boosts: items, sacrificed guardians and VIP time.</summary>
sealed class AllianceHelpModifierExtension : IModifierExtension
{
    public bool ShouldIgnore(long marchId, UiModifierSource source) => ModifierDataModel.IsTemporalBoostSource(UiEnumHelper.Convert(source));
    public void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum) { }
}
