using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Framework.Mappings;

/// Which sign the values of a modifier target always show; "none" leaves them their own.
public sealed class UiMappingModifierTargetToPrefixType : UiMappingScriptableObject<UiModifierTarget, UiValueForcePrefixType>
{
    public UiValueForcePrefixType GetValue(Shr.ModifierTarget target) => GetValue(UiEnumHelper.Convert(target));
}
