/*
 * Names the states an enemy can be in, with Idle as the default value.
 */
namespace Tormalyn;

public enum EnemyState { Idle, Moving, Attacking, Stunned, Dead }
