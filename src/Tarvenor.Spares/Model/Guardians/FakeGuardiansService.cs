/*
 * Carries out guardian orders on the records in the model. The owner decides what an order may
 * touch: Summon, Evolve and SetAsCityGuardian deal with the player's own guardians, and the other
 * orders with captives, who belong to somebody else. Changes to existing guardians pass through
 * Change, which edits a copy and dispatches it. Orders with an untyped promise hand their result
 * to Answer but return a separate promise that stays pending.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Rules;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Model.Guardians;

/// <summary>Offline double of the guardians service. It works on the guardians of the model, charges nothing and grants no modifiers.</summary>
public sealed class FakeGuardiansService : FakeService, IGuardiansService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Guardian)];

    [Inject] public GuardiansModel Model { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public GuardiansServiceChangedSignal ChangedSignal { get; set; }

    public override string ServiceName => GuardiansService.SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// The player must be loaded before an order comes in, since PlayerInfo is dereferenced without
    /// a check.
    /// </summary>
    int PlayerId => PlayerModel.PlayerInfo!.id;

    public Promise<Resp.Guardian> Summon(string guardianId)
    {
        // Refuses unknown kinds and those that the player already has, so there is one guardian of
        // a kind per player.
        if (StartupDataModel.GetStaticGuardianDataByName(guardianId) == null || Model.Get(guardianId, PlayerId) != null)
            return Refuse($"{guardianId} cannot be summoned", GuardiansService.METHOD_SUMMON);
        // The new ID is one above the highest in use: 2 and 7 give 8. DefaultIfEmpty supplies 0
        // when there are no guardians, where Max alone would throw, so the first ID is 1. The
        // owner is a copy, so the record shares nothing with the player model.
        var guardian = new Resp.Guardian
        {
            id = Model.GetAllGuardians().Keys.DefaultIfEmpty().Max() + 1,
            guardianId = guardianId,
            level = 1,
            state = GuardianState_SUMMONED,
            owner = WireMessage.Read<Shr.PlayerInfo>(PlayerModel.PlayerInfo!.ToBytes()),
        };
        ChangedSignal.Dispatch(guardian, ServerActionType.SAVE);
        return Answer(guardian);
    }

    /// <summary>
    /// Three things must hold: the player has the guardian, its static data exists, and
    /// NextMaterial gives no negative number for its present evolution level. The level then goes
    /// up by one.
    /// </summary>
    public Promise<Resp.Guardian> Evolve(string guardianId) =>
        Model.Get(guardianId, PlayerId) is { } stored && StartupDataModel.GetStaticGuardianDataByName(guardianId) is { } kind
            && GuardianRules.NextMaterial(kind, stored.evolutionLevel) >= 0
            ? Answer(Change(stored, ServerActionType.SAVE, guardian => guardian.evolutionLevel++))
            : Refuse($"{guardianId} cannot evolve", GuardiansService.METHOD_EVOLVE);

    public Promise SetFree(long uniqueId)
    {
        if (Captives().Find(captive => captive.id == uniqueId) is { } found) Answer(Release(found));
        else ShowException($"There is no captive {uniqueId}", GuardiansService.METHOD_SET_FREE);
        return new();
    }

    public Promise SetAllFree()
    {
        // Captives returns a list of its own, so the deletions sent on the way cannot disturb the
        // loop. Without captives the answer is an empty list and nothing is refused.
        Answer(Captives().ConvertAll(Release));
        return new();
    }

    public Promise Sacrifice(long uniqueId)
    {
        // The pattern asks for both a match and the right state, so a captive who is not yet due
        // is refused like an unknown one.
        if (Captives().Find(captive => captive.id == uniqueId) is { state: GuardianState_TOBESACRIFICED } found) Answer(Change(found, ServerActionType.DELETE));
        else ShowException($"No captive {uniqueId} is ready to be sacrificed", GuardiansService.METHOD_SACRIFICE);
        return new();
    }

    public Promise SetAsCityGuardian(long uniqueId)
    {
        // An unknown ID gives null, which differs from any player ID, so it is refused together
        // with other people's guardians.
        if (Model.GetByUniqueId(uniqueId)?.owner?.id != PlayerId)
        {
            ShowException($"The player has no guardian {uniqueId}", GuardiansService.METHOD_SET_AS_CITY_GUARDIAN);
            return new();
        }
        // Picks only those whose flag has to change. If 5 is the city guardian and 8 is chosen, 5
        // loses the flag and 8 gets it; if 8 already has it, nothing is sent. ToList fixes the
        // selection before the signals change the model.
        var changing = Model.GetAllGuardians().Values.Where(g => g.owner?.id == PlayerId && g.isCityGuardian != (g.id == uniqueId)).ToList();
        Answer(changing.ConvertAll(stored => Change(stored, ServerActionType.SAVE, guardian => guardian.isCityGuardian = guardian.id == uniqueId)));
        return new();
    }

    /// <summary>
    /// A guardian without an owner counts as a captive too, because null differs from the player's
    /// ID.
    /// </summary>
    List<Resp.Guardian> Captives() => [.. Model.GetAllGuardians().Values.Where(guardian => guardian.owner?.id != PlayerId)];

    Resp.Guardian Release(Resp.Guardian captive) => Change(captive, ServerActionType.DELETE, guardian => guardian.state = GuardianState_RELEASED);

    /// <summary>Works on a copy, because the model compares the new record with the stored one and then recycles that.</summary>
    Resp.Guardian Change(Resp.Guardian stored, ServerActionType action, Action<Resp.Guardian>? change = null)
    {
        var guardian = WireMessage.Read<Resp.Guardian>(stored.ToBytes());
        // Runs before the dispatch, so listeners see the finished record. Sacrifice passes no
        // change and deletes the record as it stands.
        change?.Invoke(guardian);
        ChangedSignal.Dispatch(guardian, action);
        return guardian;
    }

    Promise<Resp.Guardian> Refuse(string message, string method)
    {
        ShowException(message, method);
        return new();
    }
}
