@echo off
rem Builds everything and runs all tests.
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
dotnet test "%~dp0Tarvenor.slnx" --nologo %*
