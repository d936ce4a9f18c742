using System.Numerics;

namespace Tarvenor.Ui.Framework.Mappings;

/// Between which sums the factors of a modifier target stay. 0 and 0 is no limit.
public sealed class UiMappingModifierTargetToFactorCap : UiMappingScriptableObject<UiModifierTarget, Vector2>;
