using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// <summary>The layer in which each modifier is applied. A target that is missing here has no effect.</summary>
static class ModifierChapter
{
    public static void Write(Resp.StaticStartupData data) =>
        data.modifierData.AddRange(Enum.GetValues<Shr.ModifierTarget>().Where(t => t != Shr.ModifierTarget.ModifierTarget_INVALID)
            .Select(t => new Shr.ModifierBaseData { target = t, type = ModifierTypes.Of(t) }));
}
