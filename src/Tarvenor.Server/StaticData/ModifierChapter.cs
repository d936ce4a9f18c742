using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// In which layer each modifier counts. A target that is missing here has no effect at all.
static class ModifierChapter
{
    public static void Write(Resp.StaticStartupData data) =>
        data.modifierData.AddRange(Enum.GetValues<Shr.ModifierTarget>().Where(t => t != Shr.ModifierTarget.ModifierTarget_INVALID)
            .Select(t => new Shr.ModifierBaseData { target = t, type = ModifierTypes.Of(t) }));
}
