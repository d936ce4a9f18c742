/*
 * Picks the comparison with other toolkits, the detailed timings or the plain measurement from the
 * first argument.
 */
using Tarvenor.Benchmarks;
using Tarvenor.Engine.Testing;

// Returns before a rig exists, because the comparison measures in processes of its own.
if (args is ["peers", ..]) return Peers.Compare(args[1..]) ? 0 : 1;
using var rig = new TestRig();
EngineUi.Start(rig);
if (args is ["details", ..]) Details.Run(rig);
else Measure.Run(new EngineUi(), args);
foreach (var error in rig.Errors) Console.WriteLine(error);
return 0;
