/*
 * Runs the command line and returns its result as the exit code.
 */
using Tarvenor.Content.Commands;

return new CommandLine(Console.Out, Console.Error).Run(args);
