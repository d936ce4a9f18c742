/*
 * Resolves an attack on a jointly held place from start to end. The party and the holders become
 * forces, Battlefield decides the fight, and the losses are written back to the marches. After
 * that, the losing side may have a guardian captured, and holders without survivors are buried.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Attacks on places that several owners' armies hold together: alliance buildings and the throne.</summary>
sealed class Storm(MarchForces forces, Battlefield battlefield, Captures captures, MarchBook marches, MarchCourse course)
{
    static readonly Force s_nobody = new(Owner: 0, [], Guardian: null, Modifiers: [], FreeBeds: 0);

    /// <summary>Applies the losses to all armies, and removes those without survivors.</summary>
    public Fight Fight(MarchRow march, IReadOnlyList<MarchRow> holders, PushQueue push)
    {
        var party = forces.PartyOf(march);
        var leader = forces.Of(march).Guardian;
        // An empty place still gets one defender, without troops or guardian.
        Force[] defenders = holders.Count > 0 ? [.. holders.Select(forces.Of)] : [s_nobody];
        var fight = battlefield.Fight([.. party.Select(forces.Of)], defenders, march.Target, push);
        forces.Suffer(party, fight.Outcome);
        // Defenders are numbered after the attackers: with a party of 3, the second holder has
        // index 3 + 1 = 4.
        foreach (var (index, holder) in holders.Index()) forces.Suffer(marches.Edit(holder), fight.Outcome.Defender.Of(party.Count + index));

        int led = Array.FindIndex(defenders, force => force.Guardian != null);
        if (!fight.Outcome.AttackerWon) fight = fight with { CapturedGuardian = captures.TryCapture(leader, march, holders[0].Owner, push) };
        else if (led >= 0) fight = fight with { CapturedGuardian = captures.TryCapture(defenders[led].Guardian, holders[led], march.Owner, push) };

        // Burial waits until here, because the capture above still uses the holder's march.
        foreach (var holder in holders) course.BuryDead(holder, push);
        return fight;
    }
}
