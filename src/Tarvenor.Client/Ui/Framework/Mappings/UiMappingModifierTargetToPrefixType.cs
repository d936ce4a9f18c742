using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The sign that all values of a modifier target show; with `None` they show their own.</summary>
public sealed class UiMappingModifierTargetToPrefixType : UiMappingScriptableObject<UiModifierTarget, UiValueForcePrefixType>
{
    public UiValueForcePrefixType GetValue(Shr.ModifierTarget target) => GetValue(UiEnumHelper.Convert(target));
}
